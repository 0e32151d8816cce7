/*
 * Holds three small dialogs of the study plan: a day that isn't open yet, the rules for members'
 * questions, and a plan made. Each one fills in the title, body, buttons or top that `Dialog` asks
 * for and keeps no state. The texts are fixed here, so nothing is loaded.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { Dialog } from '@/common/widgets/popups/Dialog';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

/** Tells when a locked day opens. */
export class SeeModal extends Dialog {
  override title() {
    return '提示';
  }

  override buttons() {
    return [{ text: '好的，我知道了', onPress: () => this.hide() }];
  }

  override renderBody() {
    return '亲，每天0点课程自动解锁，到了学习时间再来呦~';
  }
}

/**
 * Each rule carries its number in its text, so moving one means renumbering. The texts also serve
 * as React keys and must differ from one another.
 */
const QA_RULES = [
  '1、每周三中午12点至周四中午12点，【APP--首页--陪跑营学员--每周答疑】下会开放提问入口，如果您有育儿困惑，可以前往填写提问，请务必确保周四中午12点前提交上您的问题哦~',
  '2、每周五下午1点至3点，同样位置，可以查看家庭教育指导师的回复，并可对回复中，不理解的地方进行一次追问；追问后将在周五下午4点左右得到回复；往期答疑记录，也可在【app--我的--我的答疑】中查看~',
  '3、如遇节假日等情况，具体答疑时间以陪跑营群老师的通知为准~',
  '4、如果您是陪跑营学员，但尚未入群，请在“我的页面--点击我的陪跑师”，添加入群~',
  '5、如果您不是陪跑营学员，可以进一步了解权益。',
];
/**
 * An index from 0, so 2 marks the third rule, the one about holidays, in bold. Adjust it when
 * rules are added or moved before that one.
 */
const IMPORTANT = 2;

/** Explains the days on which members ask and are answered. */
export class CampQaModal extends Dialog {
  /**
   * The dialog closes before the membership page opens, so it doesn't linger on the screen left
   * behind.
   */
  private onPress = () => {
    this.hide();
    this.naviTo('VipHome', { showCourseVip1: true });
  };

  override title() {
    return '陪跑营答疑说明';
  }

  override buttons() {
    return [{ text: '了解陪跑营全部权益', onPress: this.onPress }];
  }

  override renderBody() {
    return QA_RULES.map((rule, place) => (
      <Text key={rule} style={[styles.rule, place === IMPORTANT && styles.important]}>
        {rule}
      </Text>
    ));
  }
}

/** A plan was made. */
export class PlanSuccessModal extends Dialog {
  override renderTop() {
    return <Image source={Images.pic_plan_success} style={styles.picture} />;
  }

  /**
   * The heading is part of the body here, which places it beneath the picture from `renderTop`.
   */
  override renderBody() {
    return (
      <View>
        <Text style={styles.title}>制定成功</Text>
        <Text style={styles.text}>
          计划将于<Text style={styles.orange}>下周一</Text>开始更新，记得准时来哦
        </Text>
      </View>
    );
  }
}

/**
 * Shared by the question rules and the success dialog; the lock notice returns plain text and
 * needs none of it.
 */
const styles = StyleSheet.create({
  rule: {
    marginBottom: 10,
    fontSize: Variable.font14,
    lineHeight: 22,
    color: Variable.black_five,
  },
  important: { fontWeight: '600' },
  picture: { width: 160, height: 100, marginTop: 24, alignSelf: 'center' },
  title: {
    textAlign: 'center',
    fontSize: Variable.font20,
    fontWeight: '600',
    color: Variable.black_three,
  },
  text: {
    marginTop: 10,
    textAlign: 'center',
    fontSize: Variable.font15,
    lineHeight: 23,
    color: Variable.dark_grey,
  },
  orange: { color: Variable.light_oragge },
});
