import { StyleSheet, Text, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Button } from '@/common/widgets/parts/Button';
import { Variable } from '@/design/Variable';

import type { CreditTask, TaskButton } from './records';

type Props = { tasks: CreditTask[]; onPress: (button: TaskButton) => void };

export const CreditTasks = ({ tasks, onPress }: Props) =>
  tasks.map(({ tag, img, grade, button }) => (
    <View key={tag} style={styles.task}>
      <CacheImage source={{ uri: img }} style={styles.icon} />
      <View style={styles.texts}>
        <Text style={styles.tag} numberOfLines={1}>
          {tag}
        </Text>
        <Text style={styles.grade}>+{grade} 积分</Text>
      </View>
      <Button
        text={button.text}
        small
        disabled={!button.active}
        style={!button.active && styles.done}
        textStyle={!button.active && styles.doneText}
        onPress={() => onPress(button)}
      />
    </View>
  ));

const styles = StyleSheet.create({
  task: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingVertical: 12 },
  icon: { width: 40, height: 40, borderRadius: 20 },
  texts: { flex: 1, marginHorizontal: 12, gap: 4 },
  tag: { fontSize: Variable.font14, color: Variable.black_five },
  grade: { fontSize: Variable.font12, color: Variable.light_oragge },
  done: { backgroundColor: 'rgba(255,144,77,0.2)' },
  doneText: { color: Variable.light_oragge },
});
