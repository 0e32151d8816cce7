import { Image, StyleSheet } from 'react-native';

import { Dialog } from '@/common/widgets/Dialog';
import { Images } from '@/res/images';

/** Tells that the study plans are for members. */
export class PermissionModal extends Dialog {
  private onPress = () => {
    this.hide();
    this.naviTo('VipHome', {
      showCourseVip1: true,
      fromPage: '陪学业务介绍页-制定我的计划-弹窗“了解会员权益”',
    });
  };

  override buttons() {
    return [{ text: '了解会员全部权益', onPress: this.onPress }];
  }

  override renderTop() {
    return <Image source={Images.pic_live_vip} style={styles.picture} />;
  }

  override renderBody() {
    return '家长您好，《家庭教育·全年陪学计划》此服务为会员专享，加入会员即可畅享~';
  }
}

const styles = StyleSheet.create({
  /** Stands out above the card. */
  picture: { alignSelf: 'center', width: 180, height: 120, marginTop: -48 },
});
