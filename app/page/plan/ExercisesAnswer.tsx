/*
 * Lists the questions of the most recent test of a course along with their review. The course id
 * from the parameters goes into the request, and each question of the reply becomes an AnswerRow
 * whose review is worked out by exerciseReview. The page just displays; it keeps no answers of its
 * own.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { Empty } from '@/common/widgets/parts/Empty';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';

import { AnswerRow } from './test/AnswerRow';
import type { ExerciseQuestion } from './test/records';
import { exerciseReview } from './test/rules';

type Reply = { list?: ExerciseQuestion[] };

/** The latest test after a course, with the right answers. */
export class ExercisesAnswer extends Page<{ courseID: number | string }, Reply | null> {
  static override navigationOptions = Page.NoneNaviHeader();

  protected override readonly neededParams = ['courseID'];

  override loadRemoteData() {
    const params = { course_id: this.param.courseID };
    return { req: this.query<Reply>('/course/v1/eval_recent_answer', params) };
  }

  override renderPage() {
    this.statusBarBlackWhite();
    // A null reply, a missing list and an empty list all end in the Empty notice.
    const questions = this.data?.list;
    return (
      <View style={styles.page}>
        <PlainTitleBar title="习题答案" />
        {questions?.length ? (
          <ScrollView>
            {questions.map((question, place) => (
              <AnswerRow
                key={question.id}
                num={place + 1}
                question={question}
                review={exerciseReview(question)}
              />
            ))}
          </ScrollView>
        ) : (
          <Empty desc="暂无习题" />
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_normal },
});
