/*
 * Explains that the plan needs a membership and leads to the membership page.
 */
import { MembersOnlyDialog } from '@/common/widgets/popups/MembersOnlyDialog';

/** Tells that the study plans are for members. */
export class PermissionModal extends MembersOnlyDialog {
  private onPress = () => {
    // Closed first, so the dialog isn't left open over the page beneath.
    this.hide();
    this.naviTo('VipHome', {
      showCourseVip1: true,
      fromPage: '陪学业务介绍页-制定我的计划-弹窗“了解会员权益”',
    });
  };

  override buttons() {
    return [{ text: '了解会员全部权益', onPress: this.onPress }];
  }

  override renderBody() {
    return '家长您好，《家庭教育·全年陪学计划》此服务为会员专享，加入会员即可畅享~';
  }
}
