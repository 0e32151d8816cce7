/*
 * Lets the user pick one of two age groups in a popup. A tap on a button passes the group's id to
 * the shared AgeGroup store and then tells the parent, if it wants to know.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';

import { Popup } from '@/common/widgets/popups/Popup';
import { AgeGroup } from '@/core/stores/AgeGroup';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { IconMessageButton } from './IconMessageButton';

type Props = { parent: { onPressToGroup?: () => void } };

/**
 * Built once when the module loads. The id, name and desc come from the store's own groups, so the
 * id passed on is one that the store knows.
 */
const GROUPS = [
  { ...AgeGroup.AGE_GROUP_0_6, icon: Images['home_group0-6'] },
  { ...AgeGroup.AGE_GROUP_6_P, icon: Images.home_group6up },
];

/** Asks for which age the app is to show courses. */
export class Group extends Popup<Props> {
  override selfProps() {
    // Stands behind the spread so that it wins over a value from the base class.
    return { ...super.selfProps(), coverScreen: true };
  }

  private choose(id: string) {
    // The store is called before the parent, whose handler may rely on the new group. A parent
    // without onPressToGroup is simply passed over.
    AgeGroup.updateAgeGroup(id);
    this.props.parent.onPressToGroup?.();
  }

  override renderBody() {
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.title}>切换课程年龄段</Text>
        {GROUPS.map(({ id, name, desc, icon }) => (
          <IconMessageButton
            key={id}
            icon={icon}
            title={name}
            msg={desc}
            onPress={() => this.choose(id)}
          />
        ))}
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  content: { paddingTop: 100, paddingHorizontal: 20, gap: 20 },
  title: {
    fontSize: Variable.font20,
    fontWeight: '600',
    textAlign: 'center',
    color: Variable.black_five,
  },
});
