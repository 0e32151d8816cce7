/*
 * Draws a multi-line input with a counter below it and, if wanted, a link to an example. The input
 * gets no value from outside: typed text goes out through onChange, and only the stored length
 * comes back, for the counter.
 */
import { StyleSheet, Text, View } from 'react-native';

import { MultilineTextInput } from '@/common/widgets/forms/MultilineTextInput';
import { Variable } from '@/design/Variable';

type Props = {
  /** What is stored of the text. */
  length: number;
  /**
   * Caps the typing and appears in both the placeholder and the counter.
   */
  most: number;
  height: number;
  onChange: (text: string) => void;
  /**
   * Without it the link is left out; the counter stays at the right through its automatic left
   * margin.
   */
  onExample?: () => void;
};

/** A written answer with its counter. */
export const TextAnswer = ({ length, most, height, onChange, onExample }: Props) => (
  <View>
    <MultilineTextInput
      style={[styles.input, { minHeight: height }]}
      allowAutoHeight
      maxLength={most}
      placeholder={`输入字数请不要超过${most}字，超出部分不显示。`}
      placeholderTextColor="#ccc"
      returnKeyType="done"
      submitBehavior="blurAndSubmit"
      onChangeText={onChange}
    />
    <View style={styles.foot}>
      {onExample && (
        <Text style={styles.example} accessibilityRole="button" onPress={onExample}>
          查看示例
        </Text>
      )}
      <Text style={styles.count}>
        <Text style={length > 0 && styles.some}>{length}</Text>/{most}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  input: { padding: 0, fontSize: Variable.font16, lineHeight: 24, color: Variable.black_five },
  foot: { flexDirection: 'row', alignItems: 'center', marginTop: 8 },
  example: { fontSize: Variable.font14, color: Variable.light_oragge },
  count: { marginLeft: 'auto', fontSize: Variable.font14, color: '#ccc' },
  some: { color: Variable.light_oragge },
});
