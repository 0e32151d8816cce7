import { StyleSheet, Text, View } from 'react-native';

import { MultilineTextInput } from '@/common/widgets/forms/MultilineTextInput';
import { Variable } from '@/design/Variable';

import { MOST, MOST_TYPED } from './rules';

type Props = {
  placeholder: string;
  /** How much is written. */
  length: number;
  onChange: (text: string) => void;
};

/** A long text with its counter. */
export const WritingBox = ({ placeholder, length, onChange }: Props) => (
  <View style={styles.box}>
    <MultilineTextInput
      style={styles.input}
      allowAutoHeight
      maxLength={MOST_TYPED}
      placeholder={placeholder}
      placeholderTextColor={Variable.basalt_grey}
      onChangeText={onChange}
    />
    <Text style={[styles.count, length > MOST && styles.tooMany]}>{`${length}/${MOST}`}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: { padding: 14, borderRadius: 12, backgroundColor: Variable.background_new },
  input: {
    minHeight: 270,
    padding: 0,
    fontSize: Variable.font15,
    lineHeight: 24,
    color: Variable.black_five,
  },
  count: {
    marginTop: 8,
    textAlign: 'right',
    fontSize: Variable.font12,
    color: Variable.pinkish_grey,
  },
  tooMany: { color: '#FF5A48' },
});
