import dayjs from 'dayjs';
import { createRef } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { Button } from '@/common/widgets/Button';
import { Popup } from '@/common/widgets/Popup';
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
    this.listen<{ data: number }>(Event.VIP_EXPIRE, ({ data }) => {
      if (!this.popup.current) return;
      this.popup.current.show(data);
      VipExpire.update(true);
    });
  }

  override renderArea() {
    return <VipExpireModal ref={this.popup} parent={this} />;
  }
}

class VipExpireModal extends Popup {
  /** The membership's end in Unix seconds. */
  private end = 0;

  override show = (end = 0) => {
    super.show();
    this.end = end;
    this._refresh();
  };

  override selfProps() {
    return { ...super.selfProps(), coverScreen: true };
  }

  private addVip = () => {
    GA.event(GA.CATE_VIP, 'ClickRenewVip', 'ExpireRemind');
    this.naviTo('VipHome');
    this.hide();
  };

  override renderBody() {
    return (
      <View style={styles.page}>
        <View style={styles.card}>
          <Image source={Images.popup_vip_expire} style={styles.picture} />
          <Text style={styles.greeting}>亲爱的</Text>
          <Text style={styles.text}>你的权益</Text>
          <Text style={styles.text}>
            即将在<Text style={styles.days}>{` ${daysLeft(this.end)} `}</Text>天内到期了呢~
          </Text>
          <Text style={styles.note}>到期时间: {dayjs.unix(this.end).format('YYYY年M月D日')}</Text>
          <Text style={styles.note}>为避免影响学习，建议你尽早续费哦~</Text>
          <Button text="立即加入" style={styles.button} onPress={this.addVip} />
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    width: Variable.wWdith - 60,
    alignItems: 'center',
    paddingVertical: 28,
    borderRadius: 16,
    backgroundColor: Variable.white,
    boxShadow: '0 6px 24px rgba(60,40,20,0.12)',
  },
  picture: { width: 240, height: 132, marginBottom: 16 },
  greeting: { fontSize: Variable.font20, fontWeight: '600', color: Variable.black_three },
  text: { marginTop: 8, fontSize: Variable.font16, color: Variable.black_three },
  days: { fontSize: Variable.font32, fontWeight: '600', color: Variable.light_oragge },
  note: { marginTop: 8, fontSize: Variable.font13, color: Variable.warm_grey },
  button: { marginTop: 24, width: 220 },
});
