import { MembersOnlyDialog } from '@/common/widgets/popups/MembersOnlyDialog';

type Props = {
  /** The user goes on to the membership page. */
  onUpgrade?: () => void;
};

/** Tells that a lecture is for camp members, and leads to the membership. */
export class LivePopup extends MembersOnlyDialog<Props> {
  override selfProps() {
    return { ...super.selfProps(), style: { backgroundColor: 'rgba(40,37,37,0.9)' } };
  }

  private onPressBtn = () => {
    this.hide();
    this.props.onUpgrade?.();
    // The prompt has slid away by then.
    setTimeout(() => this.naviTo('VipHome', { showCourseVip1: true }), 300);
  };

  override buttons() {
    return [{ text: '立即升级', onPress: this.onPressBtn }];
  }

  override renderBody() {
    return '本场直播为陪跑营专享\n请升级后再观看哦~';
  }
}
