/*
 * Lays the rules of the gift campaign as a dark page over the screen: a fixed list of texts in a
 * scroll view, then a closing note. `Popup` is the base; the class replaces its settings, header
 * and body, and the arrow on the page calls the inherited `hide`.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Popup } from '@/common/widgets/popups/Popup';
import { BackButton } from '@/core/views/BackButton';
import { Variable } from '@/design/Variable';
import { hasNotch } from '@/platform/system';

/**
 * Each text also serves as its React key below, so no two may be the same.
 */
const RULES = [
  '1. 任何已经注册VenloraAPP的老用户均可参与此次活动;',
  '2. 邀请1名及以上新用户注册成功并成功登录APP后，获得对应课程免费学习权限;',
  '3. 好友在赠课分享页面输入手机号及验证码后下载VenloraAPP并成功登录后，好友也将获得此课程；',
  '4. 已获赠课程请在“我-已购买课程”中查看。',
];

const CLOSING =
  'Venlora教育科技有限公司\n保留对本次活动的最终解释权。\n如有任何疑问可点击“我”-“在线客服”\n进行咨询。';

/** How a course is given on. Only its arrow closes it. */
export class GiftRules extends Popup {
  /**
   * The inherited settings are spread first, so that the ones named here win.
   */
  override selfProps() {
    return {
      ...super.selfProps(),
      coverScreen: true,
      backdrop: false,
      backButtonClose: false,
      style: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
    };
  }

  override renderHeader() {
    return null;
  }

  override renderBody() {
    return (
      <View style={styles.page}>
        <BackButton onPress={() => this.hide()} />
        <ScrollView contentContainerStyle={styles.texts}>
          <Text style={styles.heading}>规则说明</Text>
          {RULES.map((rule) => (
            <Text key={rule} style={styles.rule}>
              {rule}
            </Text>
          ))}
          <Text style={styles.closing}>{CLOSING}</Text>
        </ScrollView>
      </View>
    );
  }
}

/**
 * `hasNotch` is asked once, when the module loads, not at each drawing.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: hasNotch() ? 24 : 20 },
  texts: { paddingHorizontal: 25, paddingBottom: 40 },
  heading: { fontSize: Variable.font24, fontWeight: '700', color: Variable.white },
  rule: { marginTop: 30, fontSize: Variable.font15, lineHeight: 23, color: Variable.white },
  closing: {
    marginTop: 60,
    fontSize: Variable.font13,
    lineHeight: 22,
    color: Variable.light_grey,
  },
});
