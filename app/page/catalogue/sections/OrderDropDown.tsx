import { StyleSheet, View } from 'react-native';

import { DropDown } from '@/common/widgets/forms/DropDown';
import type { DropEntry } from '@/common/widgets/forms/DropModal';
import { Variable } from '@/design/Variable';

type Props<Entry extends DropEntry> = {
  data: Entry[];
  /** The name on the button. */
  name?: string;
  chosenID: Entry['id'];
  onSelect: (entry: Entry) => void;
};

/** The drop-down of a list's orders or categories, which shows what its list was asked by. */
export function OrderDropDown<Entry extends DropEntry>({
  data,
  name,
  chosenID,
  onSelect,
}: Props<Entry>) {
  return (
    <View style={styles.box}>
      <DropDown
        key={chosenID} // it keeps a choice of its own, which a change of the age takes back
        data={data}
        defValue={name}
        selectedID={chosenID}
        btnTextStyle={styles.name}
        onSelect={onSelect}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: 40, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  name: { fontSize: Variable.font13, color: Variable.dark_grey },
});
