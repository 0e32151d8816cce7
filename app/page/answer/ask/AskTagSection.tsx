/*
 * Shows the tags chosen so far and a button for adding more. The parent owns the list: onAdd only
 * reports the tap, and a removal must come back in as new tags.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Variable } from '@/design/Variable';

import type { QaTag } from '../records';
import { TagChip } from './TagChip';

type Props = {
  tags: QaTag[];
  onAdd: () => void;
  /**
   * Gets the whole remaining list, not the removed tag. The tag is left out by identity, so [a, b,
   * c] without b gives [a, c] in a new array.
   */
  onChange: (tags: QaTag[]) => void;
};

/** The tags under which others find the question. */
export const AskTagSection = ({ tags, onAdd, onChange }: Props) => (
  <View>
    <View style={styles.head}>
      <Text style={styles.heading}>问题标签</Text>
      <Text style={styles.hint}>至少添加一个</Text>
      <Button small outlined text="添加标签" onPress={onAdd} />
    </View>
    <View style={styles.tags}>
      {tags.map((tag) => (
        <TagChip
          key={tag.id}
          name={tag.name}
          onRemove={() => onChange(tags.filter((other) => other !== tag))}
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', marginTop: 24 },
  heading: { fontSize: Variable.font16, fontWeight: '600', color: Variable.black_five },
  hint: { flex: 1, marginLeft: 8, fontSize: Variable.font12, color: Variable.warm_grey },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 14 },
});
