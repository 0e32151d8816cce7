/*
 * Shows a dialog with the remaining days and the end date of a membership, and a button that leads
 * to `VipHome`. `Expire` waits for the `VIP_EXPIRE` event, hands the end time to the dialog and
 * marks the reminder as given. `VipExpireModal` keeps that time and computes both texts from it
 * whenever it is drawn. It also moves the close mark out of the usual header.
 */
import dayjs from 'dayjs';
import { createRef } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { Dialog } from '@/common/widgets/popups/Dialog';
import { Area } from '@/core/Area';
import { Event } from '@/core/Event';
import { GA } from '@/core/GA';
import { VipExpire } from '@/core/stores/VipExpire';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { daysLeft } from './daysLeft';

/** Reminds a member, once, that the membership ends soon. */
export class Expire extends Area {
  private popup = createRef<VipExpireModal>();

  protected override didMount() {
    this.listen(Event.VIP_EXPIRE, ({ data }) => {
      // Without a mounted dialog the mark below isn't set either, so a reminder that could not be
      // shown doesn't count as given.
      if (!this.popup.current) return;
      this.popup.current.show(data);
      VipExpire.update(true);
    });
  }

  override renderArea() {
    return <VipExpireModal ref={this.popup} parent={this} />;
  }
}

class VipExpireModal extends Dialog {
  /** The membership's end in Unix seconds. */
  private end = 0;

  override show = (end = 0) => {
    super.show();
    this.end = end;
    // `end` is a plain field that is set after `super.show()`, so a redraw has to follow.
    // Otherwise the dialog could appear with the time from before, which is 0 on the first
    // showing.
    this._refresh();
  };

  override selfProps() {
    return { ...super.selfProps(), style: { backgroundColor: 'rgba(248,248,248,0.95)' } };
  }

  private addVip = () => {
    GA.event(GA.CATE_VIP, 'ClickRenewVip', 'ExpireRemind');
    this.naviTo('VipHome');
    this.hide();
  };

  override buttons() {
    return [
      {
        text: '立即加入',
        color: [Variable.light_oragge, '#F26C39'] as const,
        onPress: this.addVip,
      },
    ];
  }

  override renderHeader() {
    // Leaves the header's place inside the dialog empty; `renderContent` draws the close mark
    // outside it instead.
    return null;
  }

  /** The close mark stands in the corner of the screen. */
  protected override renderContent() {
    // The mark comes after the dialog's own content because later siblings are drawn on top, and
    // it has to stay visible and tappable where the two overlap.
    return (
      <>
        {super.renderContent()}
        <View style={this.selfHeaderStyle()}>{this.renderCloseButton()}</View>
      </>
    );
  }

  override renderTop() {
    return <Image source={Images.popup_vip_expire} style={styles.picture} />;
  }

  override renderBody() {
    // `dayjs.unix` expects seconds, unlike `dayjs` with a plain number, which expects
    // milliseconds, so `end` goes in unchanged. The date is formatted in the phone's time zone,
    // and near midnight two phones in different zones can show different days.
    return (
      <View style={styles.content}>
        <Text style={styles.greeting}>亲爱的</Text>
        <Text style={styles.text}>你的权益</Text>
        <Text style={styles.text}>
          即将在<Text style={styles.days}>{` ${daysLeft(this.end)} `}</Text>天内到期了呢~
        </Text>
        <Text style={styles.note}>到期时间: {dayjs.unix(this.end).format('YYYY年M月D日')}</Text>
        <Text style={styles.note}>为避免影响学习，建议你尽早续费哦~</Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  picture: { alignSelf: 'center', width: 200, height: 110, marginTop: 24 },
  greeting: { fontSize: Variable.font20, fontWeight: '600', color: Variable.black_three },
  text: { marginTop: 8, fontSize: Variable.font16, color: Variable.black_three },
  days: { fontSize: Variable.font32, fontWeight: '600', color: Variable.light_oragge },
  note: {
    marginTop: 8,
    fontSize: Variable.font13,
    textAlign: 'center',
    color: Variable.warm_grey,
  },
});
