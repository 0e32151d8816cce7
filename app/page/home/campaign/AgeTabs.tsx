/*
 * Draws one tab per age group and reports a tap through onChoose. It keeps no state, so the
 * highlight moves only when the caller passes the new group back as chosen.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Variable } from '@/design/Variable';

import { Ages } from './rules';

const TABS = [
  { group: Ages.young, label: '0-6岁' },
  { group: Ages.older, label: '6-12岁' },
];

type Props = { chosen: number; onChoose: (group: number) => void };

/** Whose gift courses are previewed: what is received is chosen later. */
export const AgeTabs = ({ chosen, onChoose }: Props) => (
  <View style={styles.tabs}>
    {TABS.map(({ group, label }) => {
      // A chosen value that matches neither group leaves both tabs unlit, so the caller has to
      // settle on one beforehand.
      const isChosen = group === chosen;
      return (
        <Pressable
          key={group}
          style={[styles.tab, isChosen && styles.chosen]}
          accessibilityRole="tab"
          aria-selected={isChosen}
          onPress={() => onChoose(group)}
        >
          <Text style={[styles.label, isChosen && styles.chosenLabel]}>{label}</Text>
        </Pressable>
      );
    })}
  </View>
);

/**
 * The chosen tab is white like the card that holds the tabs, so it seems to run into the list
 * below.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', backgroundColor: '#FE8080' },
  tab: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  chosen: {
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: Variable.white,
  },
  label: { fontSize: Variable.font16, color: Variable.white },
  chosenLabel: { fontWeight: '600', color: Variable.black_five },
});
