/*
 * Shows the region of an address as a row that opens the inherited picker. The chosen text comes
 * in through props and is not stored here: a confirmed choice goes to the owner, and the row shows
 * it once the owner has redrawn it.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { AddressPicker } from '@/common/widgets/forms/AddressPicker';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { GiftAddress } from '../records';
import { AddressFormRow } from './AddressFormRow';

type Props = Pick<GiftAddress, 'location'> & {
  /** Takes taps; unless told otherwise it does. */
  isActive?: boolean;
  /** The owner keeps both and draws the row anew. */
  onChoose: (location: string, code: string) => void;
};

/** The region of a gift pack's address. */
export class PostAddressRow extends AddressPicker<Props> {
  override getSelectVal() {
    // "北京市-北京市-海淀区" gives three names to preselect. -1 becomes "-1" and splits into two parts, so
    // the picker's own default is used; the check of the first name does the same for "--".
    const names = String(this.props.location).split('-');
    return names.length === 3 && names[0] ? names : super.getSelectVal();
  }

  override onConfirm(chosen: string[]) {
    // Comes first, so that the picker has dealt with the choice before its fields are read below.
    super.onConfirm(chosen);
    this.props.onChoose([this.province, this.city, this.county].join('-'), this.loc);
  }

  private open = () => this.show();

  override renderBody() {
    const { location, isActive = true } = this.props;
    const isChosen = location !== -1 && !!location;
    return (
      <TouchableOpacity
        disabled={!isActive}
        accessibilityRole="button"
        accessibilityLabel="所在地区"
        onPress={this.open}
      >
        <AddressFormRow label="所在地区" isActive={isActive}>
          <Text style={[styles.region, !isChosen && styles.open]}>
            {isChosen ? location : '地区信息'}
          </Text>
          <IconFont name="ViewMore" size={16} color={Colour.hint} style={styles.icon} />
        </AddressFormRow>
      </TouchableOpacity>
    );
  }
}

const styles = StyleSheet.create({
  region: { flex: 1, fontSize: Variable.font15, lineHeight: 22, color: Variable.dark_grey },
  open: { color: Colour.hint },
  icon: { lineHeight: 22 },
});
