/*
 * Raises a notice on ONE_DAY_VIP and lets either button hide it again. The event and both buttons
 * reach the one mounted AlertModal through a ref, and its closing is passed on to the optional
 * onClose parameter.
 */
import { createRef } from 'react';
import { StyleSheet } from 'react-native';

import { AlertModal } from '@/common/widgets/popups/AlertModal';
import { Area } from '@/core/Area';
import { Event } from '@/core/Event';
import { Variable } from '@/design/Variable';

/** Tells that a share has earned one day of membership. */
export class OneDayVip extends Area<{ onClose?: () => void }> {
  private notice = createRef<AlertModal>();

  protected override didMount() {
    this.listen(Event.ONE_DAY_VIP, () => this.notice.current?.show());
  }

  private onLeftPress = () => this.notice.current?.hide();

  /**
   * Both steps are needed: the notice is rendered by this area, not by the screen being opened, so
   * it is hidden explicitly.
   */
  private onRightPress = () => {
    this.naviTo('PersonalHome');
    this.notice.current?.hide();
  };

  override renderArea() {
    return (
      <AlertModal
        ref={this.notice}
        parent={this}
        style={styles.place}
        leftText="关闭窗口"
        rightText="立即查看"
        onLeftPress={this.onLeftPress}
        onRightPress={this.onRightPress}
        onClose={() => this.param.onClose?.()}
      >
        赠送您的1天会员权益已生效
      </AlertModal>
    );
  }
}

const styles = StyleSheet.create({
  place: { marginTop: 0.24 * Variable.wHeight, alignItems: 'center' },
});
