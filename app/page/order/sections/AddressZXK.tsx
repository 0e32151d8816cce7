/*
 * Shows the region row of the sign-up form and opens the inherited picker on a tap. The choice is
 * written straight into the owner object, not reported through a callback, and the row reads it
 * back from there when it draws. The owner isn't told of the change, so it has to look at its own
 * fields when it sends.
 */
import { Pressable, StyleSheet, Text } from 'react-native';

import { AddressPicker } from '@/common/widgets/forms/AddressPicker';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { formStyles } from './formStyles';

/** Keeps the chosen region and its county code for the form. */
export type RegionOwner = { location: string | -1; code: string };

/** The region in the sign-up form of a special course. */
export class AddressZXK extends AddressPicker<{
  owner: RegionOwner;
  title?: string;
  color?: string;
}> {
  override onConfirm(chosen: string[]) {
    super.onConfirm(chosen);
    const { owner } = this.props;
    owner.location = [this.province, this.city, this.county].join('-');
    owner.code = this.loc;
    // Assigning to the owner redraws nothing, so the row has to redraw itself to show the new
    // region.
    this._refresh();
  }

  override renderBody() {
    const { owner, title = '所在地区', color = Variable.black_five } = this.props;
    const { location } = owner;
    return (
      <Pressable style={formStyles.row} accessibilityRole="button" onPress={() => this.show()}>
        <Text style={[formStyles.label, { color }]}>
          <Text style={formStyles.star}>*</Text>
          {title}
        </Text>
        <Text style={[formStyles.value, location === -1 && styles.none]}>
          {location === -1 ? '地区信息' : location}
        </Text>
        <IconFont name="ViewMore" size={14} color={Variable.warm_grey} />
      </Pressable>
    );
  }
}

const styles = StyleSheet.create({ none: { color: Variable.pinkish_grey } });
