import { MembersOnlyDialog } from '@/common/widgets/popups/MembersOnlyDialog';

/** Tells that the materials of a lecture are for camp members. */
export class LiveVipModal extends MembersOnlyDialog {
  private onClose2 = () => {
    this.hide();
    this.naviTo('VipHome', { showCourseVip1: true });
  };

  override buttons() {
    return [{ text: '查看家庭教育陪跑营权益', onPress: this.onClose2 }];
  }

  override renderBody() {
    return '陪跑营专享服务\n升级后即可下载哦~';
  }
}
