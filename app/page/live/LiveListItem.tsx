import { StyleSheet } from 'react-native';

import { Variable } from '@/design/Variable';

import { LiveItem } from './LiveItem';

const width = 0.76 * Variable.wWdith - 26;
const height = (width / 261) * 116;

/** All rows are of this height, so the list knows where each one stands. */
export const ROW_HEIGHT = Math.round(height) + 58;

/** A lecture in the lecture list, beside the kinds. */
export class LiveListItem extends LiveItem {
  protected override posterSize = { width, height };
  protected override itemStyle = styles.item;
  protected override isTight = Variable.wWdith < 360;
}

const styles = StyleSheet.create({
  item: { height: ROW_HEIGHT, paddingHorizontal: 13, paddingTop: 14 },
});
