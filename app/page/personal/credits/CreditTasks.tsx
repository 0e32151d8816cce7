/*
 * Lists the tasks that earn credits, a row for each with its picture, tag, grade and button.
 * Nothing is kept here: a press hands the task's own button record to the caller, which decides
 * what follows from it. Each row sits in a Fence, and a plain function draws what is inside.
 */
import { StyleSheet, Text, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Button } from '@/common/widgets/parts/Button';
import { Fence } from '@/common/widgets/parts/Fence';
import { Variable } from '@/design/Variable';

import type { CreditTask, TaskButton } from './records';

type OnPress = (button: TaskButton) => void;

/**
 * The tag serves as key, so it has to be unique within the list. The row is passed as a function,
 * which leaves it to Fence when `renderTask` runs.
 */
export const CreditTasks = ({ tasks, onPress }: { tasks: CreditTask[]; onPress: OnPress }) =>
  tasks.map((task) => (
    <Fence key={task.tag} record={task}>
      {() => renderTask(task, onPress)}
    </Fence>
  ));

/**
 * A button that isn't active is disabled and repainted too, so it can't reach `onPress`.
 */
const renderTask = ({ tag, img, grade, button }: CreditTask, onPress: OnPress) => (
  <View style={styles.task}>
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
);

const styles = StyleSheet.create({
  task: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingVertical: 12 },
  icon: { width: 40, height: 40, borderRadius: 20 },
  texts: { flex: 1, marginHorizontal: 12, gap: 4 },
  tag: { fontSize: Variable.font14, color: Variable.black_five },
  grade: { fontSize: Variable.font12, color: Variable.light_oragge },
  done: { backgroundColor: 'rgba(255,144,77,0.2)' },
  doneText: { color: Variable.light_oragge },
});
