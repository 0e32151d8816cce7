import { createRef } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/CacheImage';
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';

import { LiveButton } from './LiveButton';
import { LivePopup } from './LivePopup';
import type { LectureEntry, Reservation } from './records';
import { mayReserve } from './rules';

type Props = {
  data: LectureEntry;
  /** The user's level of membership. */
  vip?: number;
  onShare: (lectureID: number) => void;
  /** The user has the lecture reserved: since now, or since an earlier time. */
  onReserved: (isNew: boolean) => unknown;
  /** Ends what plays on the screen that lists the lecture. */
  stopPlay?: () => void;
};

const SOURCE = '讲座列表页';

/** A lecture by its poster, with the button to reserve or to watch it. */
export class LiveItem extends Area<Props> {
  private popup = createRef<LivePopup>();

  override renderArea() {
    const { data: lecture } = this.props;
    return (
      <View style={styles.item}>
        <TouchableOpacity
          activeOpacity={0.8}
          accessibilityRole="button"
          accessibilityLabel={lecture.name}
          onPress={this.onNaviDetail}
        >
          <CacheImage source={{ uri: lecture.img }} style={styles.poster} />
          {lecture.sell_mode === 1 && <Text style={styles.tag}>陪跑营</Text>}
        </TouchableOpacity>
        {this.renderLine()}
      </View>
    );
  }

  /** The lecturer, and what the user can do. */
  protected renderLine() {
    const { data: lecture } = this.props;
    return (
      <View style={styles.line}>
        <Text style={styles.lecturer} numberOfLines={1}>
          主讲人：{lecture.ahchor_name}
        </Text>
        <TouchableOpacity
          style={styles.share}
          activeOpacity={0.7}
          hitSlop={{ top: 9, left: 8, bottom: 9, right: 4 }}
          accessibilityRole="button"
          onPress={this.onShare}
        >
          <Text style={styles.shareText}>分享</Text>
        </TouchableOpacity>
        <LiveButton data={lecture} onPressButton={this.onPressButton} />
        <LivePopup ref={this.popup} />
      </View>
    );
  }

  private onShare = () => {
    if (LoginState.getVisitorState()) this.showLogin();
    else this.props.onShare(this.props.data.id);
  };

  protected onNaviDetail = () => {
    this.props.stopPlay?.();
    this.openPlayback();
  };

  protected openPlayback() {
    this.naviTo('LiveDetailHome', { liveID: this.props.data.id, fromPage: SOURCE });
  }

  private onPressButton = () => {
    const { status } = this.props.data;
    this.props.stopPlay?.();
    if (status === 2) this.onNaviDetail();
    else if (LoginState.getVisitorState()) this.showLogin();
    else if (status === 4) this.showMsg('您已预约成功，无需重复预约哟~');
    else if (status === 3) this.openPlayback();
    else if (status === 1) void this.reserve();
  };

  private async reserve() {
    const { data: lecture, vip, onReserved } = this.props;
    this.track(lecture);
    if (!mayReserve(lecture, vip)) {
      this.popup.current?.show();
      return;
    }
    const { result, data } = await this.query<Reservation>('/live/reserve_v2', { id: lecture.id });
    if (result.error !== 0) return;
    const isNew = data?.status === 0;
    this.showMsg(isNew ? '已预约本期直播' : '您已预约成功，无需重复预约哟~');
    onReserved(isNew);
  }

  protected track(lecture: LectureEntry) {
    Analytics.track('reserve_live', {
      live_id: lecture.id,
      live_name: lecture.name,
      live_age: this._getGroup(lecture.age_group),
      live_type: lecture.type === 1 ? 'Orlesk直播' : '专家直播',
      live_teacher_name: lecture.ahchor_name,
      reserve_live_source_page: SOURCE,
    });
  }
}

const width = Variable.wWdith - 32;

const styles = StyleSheet.create({
  item: { marginHorizontal: 16, marginVertical: 10 },
  poster: { width, height: (width / 343) * 153, marginBottom: 8, borderRadius: 8 },
  tag: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: 8,
    borderTopRightRadius: 8,
    borderBottomLeftRadius: 8,
    fontSize: Variable.font11,
    lineHeight: 20,
    color: Variable.sepia,
    backgroundColor: '#ffe8a3',
  },
  line: { flexDirection: 'row', alignItems: 'center' },
  lecturer: { flex: 1, marginRight: 12, fontSize: Variable.font13, color: Variable.dark_grey },
  share: {
    height: 26,
    marginRight: 10,
    paddingHorizontal: 14,
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 13,
    borderColor: Variable.pinkish_grey,
  },
  shareText: { fontSize: Variable.font12, color: Variable.dark_grey },
});
