import { Image, StyleSheet } from 'react-native';

import { Dialog } from '@/common/widgets/Dialog';
import { Images } from '@/res/images';

/** Tells that the materials of a lecture are for camp members. */
export class LiveVipModal extends Dialog {
  private onClose2 = () => {
    this.hide();
    this.naviTo('VipHome', { showCourseVip1: true });
  };

  override buttons() {
    return [{ text: '查看家庭教育陪跑营权益', onPress: this.onClose2 }];
  }

  override renderTop() {
    return <Image source={Images.pic_live_vip} style={styles.picture} />;
  }

  override renderBody() {
    return '陪跑营专享服务\n升级后即可下载哦~';
  }
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 180, height: 120, marginTop: -48 },
});
