import { createRef } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { SharePopup, type ShareCard } from '@/common/web/SharePopup';
import { Area } from '@/core/Area';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { LiveItem } from '@/page/live/LiveItem';
import type { LectureEntry, RelatedLecture } from '@/page/live/records';

import { blockStyles } from './blockStyles';
import type { SectionProps } from './SectionProps';

/** Lectures that go with the course, and others in exchange for them. */
export class RellevantLive extends Area<SectionProps> {
  /** What the last exchange brought. */
  private exchanged: RelatedLecture[] = [];
  private sharePopup = createRef<SharePopup>();

  override renderArea() {
    const { parent } = this.props;
    const lectures = this.exchanged.length ? this.exchanged : parent.data.relate_live;
    if (!lectures?.length) return null;
    return (
      <View style={blockStyles.block}>
        <View style={styles.header}>
          <Text style={blockStyles.title}>相关直播推荐</Text>
          <TouchableOpacity
            style={styles.change}
            activeOpacity={0.7}
            accessibilityRole="button"
            onPress={this.onChange}
          >
            <Text style={styles.changeText}>换一换</Text>
            <IconFont name="Exchange" size={14} color={Variable.light_oragge} />
          </TouchableOpacity>
        </View>
        {lectures.map((lecture) => (
          <LiveItem
            key={`${lecture.id}_${lecture.stu}`}
            parent={this}
            data={entryOf(lecture)}
            vip={parent.data.user_info?.vip}
            onShare={this.onShare}
            onReserved={() => this.onReserved(lecture)}
            stopPlay={() => parent.stopPlay()}
          />
        ))}
        <SharePopup ref={this.sharePopup} parent={this} />
      </View>
    );
  }

  private onChange = async () => {
    const { course_id } = this.props.parent.data.info;
    const { result, data } = await this.query<{ list?: RelatedLecture[] }>(
      '/course/v1/live_switch',
      { course_id },
    );
    if (result.error !== 0) return;
    this.exchanged = data?.list ?? [];
    this._refresh();
  };

  private onShare = async (id: number) => {
    const card = { type: 1, id };
    const { result, data } = await this.query<ShareCard>('/promote/v1/wx_share_card', card);
    if (result.error === 0 && data) this.sharePopup.current?.show(data);
  };

  private onReserved(lecture: RelatedLecture) {
    lecture.stu = 4;
    this._refresh();
  }
}

const entryOf = ({ a_nm, s_md, stu, ...lecture }: RelatedLecture): LectureEntry => ({
  ...lecture,
  ahchor_name: a_nm,
  sell_mode: s_md,
  status: stu,
});

const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between' },
  change: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: -10,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  changeText: { marginRight: 4, fontSize: Variable.font13, color: Variable.light_oragge },
});
