/*
 * Leads through the two steps that follow a payment: filling in the questionnaire, then adding the
 * assistant. Its data has two sources that don't depend on each other. The order's id comes as a
 * parameter and serves the questionnaire link, while the help request takes no parameters and
 * feeds AssistantCode.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Page } from '@/core/Page';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';

import { questionnairePage } from './rules';
import { AssistantCode, type ConsultHelp } from './sections/AssistantCode';
import { Card } from './sections/Card';

/**
 * Despite its name, btnText replaces the headline beside the tick, not the label of a button. If
 * it is missing or empty, the headline says 支付成功.
 */
type Param = { order_id?: number | string; btnText?: string };

/** What to do after a consultation was paid. */
export class PayResult extends Page<Param, ConsultHelp | undefined> {
  static override navigationOptions = Page.SubNaviHeader('已支付');

  /**
   * fillIn asserts with `!` that order_id is there, and relies on this entry for it.
   */
  protected override readonly neededParams = ['order_id'];

  override loadRemoteData() {
    // Not marked as needed, unlike the order in OrderDetail: the questionnaire step works without
    // this answer, and the data type allows for undefined.
    return { req: this.query<ConsultHelp>('/consult/v1/help') };
  }

  private fillIn = () => {
    Analytics.track('chick_questionnaire_button', { questionnaire_page_entry: '支付成功页面' });
    // Passes 0 as the first argument, the same value that OrderDetail falls back to when an order
    // has no q_id.
    this.naviTo('Browser', { url: questionnairePage(0, this.param.order_id!) });
  };

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Card>
          <View style={styles.top}>
            <IconFont name="CheckboxSelected" size={36} color="#44D35A" />
            <Text style={styles.headline}>{this.param.btnText || '支付成功'}</Text>
          </View>
        </Card>
        <Card title="第一步：填写问卷信息">
          <Text style={styles.text}>
            为保证咨询师能够第一时间了解到孩子的情况，请您务必在下单后尽快完成基础咨询问卷的填写，便于咨询师快速受理您的订单。
          </Text>
          <Button text="填写问卷" style={styles.button} onPress={this.fillIn} />
          <Text style={styles.tip}>
            <Text style={styles.question}>现在没时间？</Text>
            请您提前24小时在我的--我的订单--咨询订单--点击“填写问卷”进行填写。
          </Text>
        </Card>
        <Card title="第二步：添加咨询助理企业微信">
          <AssistantCode help={this.data} />
          <Text style={styles.tip}>
            <Text style={styles.question}>找不到咨询助理了？</Text>
            您可以在我的--我的订单--咨询订单详情页中添加咨询助理微信，也可在咨询师详情页面底部添加。
          </Text>
        </Card>
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colour.page },
  content: { padding: 12, gap: 12 },
  top: {
    height: 68,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
  },
  headline: { fontSize: Variable.font16, fontWeight: '600', color: Variable.black_five },
  text: { fontSize: Variable.font14, lineHeight: 22, color: Variable.black_five },
  button: { width: 170, marginVertical: 16, alignSelf: 'center' },
  tip: {
    padding: 10,
    borderRadius: 6,
    overflow: 'hidden',
    fontSize: Variable.font12,
    lineHeight: 18,
    color: Variable.dark_grey,
    backgroundColor: Colour.brandPale,
  },
  question: { color: Variable.light_oragge },
});
