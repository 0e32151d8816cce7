/*
 * Confirms that a question was handed in and, if the service told it, shows the queue number and
 * the expected time of the answer. All it shows comes from the `data` parameter; it fetches
 * nothing itself. The button goes back and then tells the listeners that there is a new question.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Hr } from '@/common/widgets/forms/Hr';
import { Button } from '@/common/widgets/parts/Button';
import { Event } from '@/core/Event';
import { Page } from '@/core/Page';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { expected } from './mine/rules';
import type { ExpertAskResult } from './records';

type Param = {
  /** Empty when the answer to the question was lost. */
  data?: Partial<ExpertAskResult>;
};

/** The experts have the question: when they will answer it. */
export class ExpertSuccess extends Page<Param> {
  static override navigationOptions = Page.SubNaviHeader('');

  /**
   * An empty object is enough, since it stands for a lost reply; leaving `data` out is not. This
   * check is what allows `renderPage` to use `data!`.
   */
  protected override lacksParams() {
    return typeof this.param.data !== 'object';
  }

  /**
   * The timer belongs to no component, so it still fires after this screen is unmounted.
   * `MyExpertHome` listens for the event and reloads both its round and its rows.
   */
  private onPress = () => {
    this.naviBack();
    // The feed reloads when this screen has gone.
    setTimeout(() => Event.trigger(Event.EXPERT_QUESTION), 300);
  };

  override renderPage() {
    this.statusBarBlackWhite();
    // The box depends on `expected_ans_time` alone and is compared with `undefined`, so a time of
    // 0 would still show it. With an empty `data` the title and the tips remain.
    const { batch_nums, expected_ans_time } = this.param.data!;
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <IconFont name="ExpertSuccess" size={64} color={Variable.light_oragge} />
        <Text style={styles.title}>恭喜，您的育儿难题已提交</Text>
        {expected_ans_time !== undefined && (
          <View style={styles.box}>
            {renderLine('您的咨询排号', String(batch_nums))}
            <Hr />
            {renderLine('预计解答时间', expected(expected_ans_time))}
          </View>
        )}
        <View style={styles.tips}>
          <Text style={styles.tip}>温馨提示：</Text>
          <Text style={styles.tip}>1、咨询人数较多，请耐心等待。</Text>
          <Text style={styles.tip}>
            2、建议亲多看Orlesk的视频课，多思考，融会贯通，这样遇到问题可灵活处理~ 加油！
          </Text>
        </View>
        <Button text="好的，以上信息我都知道了" style={styles.button} onPress={this.onPress} />
      </ScrollView>
    );
  }
}

/**
 * Stands outside the class because it needs no state. It may use `styles`, which is declared below
 * it, since it first runs at render time, after the module has loaded.
 */
const renderLine = (label: string, value: string) => (
  <View style={styles.line}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  content: { alignItems: 'center', paddingHorizontal: 20, paddingTop: 40, paddingBottom: 40 },
  title: {
    marginVertical: 20,
    fontSize: Variable.font18,
    fontWeight: '600',
    color: Variable.black_three,
  },
  box: {
    alignSelf: 'stretch',
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: Variable.background_new,
  },
  line: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  label: { fontSize: Variable.font14, color: Variable.dark_grey },
  value: { fontSize: Variable.font14, fontWeight: '500', color: Variable.black_three },
  tips: { alignSelf: 'stretch', marginTop: 20, gap: 4 },
  tip: { fontSize: Variable.font13, lineHeight: 20, color: Variable.warm_grey },
  button: { alignSelf: 'stretch', marginTop: 32 },
});
