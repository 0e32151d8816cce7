/*
 * Draws the banner, name, description and counts of the pack, and mounts the share popup with
 * them. `share` asks the server for the invitation, tracks the click and then shows the popup
 * through its ref, with the reply. The popup gets this section as its parent, and both share
 * reports take their common fields from `shared`.
 */
import { createRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';

import type { CoursePackShareInfo } from '../records';
import { reportedAge } from '../rules';
import { CoursePackSharePopup } from '../share/CoursePackSharePopup';
import type { SectionProps } from './SectionProps';

/** What the pack is called and how many learn it; and its invitation, which the title bar opens. */
export class CoursePackHeader extends Area<SectionProps> {
  private popup = createRef<CoursePackSharePopup>();
  /**
   * True while a request is under way, so that repeated taps don't ask twice or open the popup
   * again.
   */
  private isAsking = false;

  share = async (): Promise<void> => {
    if (this.isAsking) return;
    this.isAsking = true;
    // The report uses the id of the loaded pack, the request the id in the page's own parameters.
    const { id } = this.props.parent.data.course_pack;
    const cp_id = this.props.parent.param.courseBagId;
    const reply = await this.query<CoursePackShareInfo>('/newshare/coursepack', { cp_id });
    // Released before the reply is judged, so that after a reply with an error the next tap can
    // ask again.
    this.isAsking = false;
    // The user may have left during the request; then nothing is tracked or shown.
    if (reply.result.error !== 0 || !reply.data || this.hasLeft) return;
    Analytics.track('click_share', { ...this.shared(), share_content_id: id });
    this.popup.current?.show(reply.data);
  };

  /** The share sheet tells through which channel the user shares. */
  _shareChannelSensor = (label: string): void =>
    Analytics.track('click_share_channel', { ...this.shared(), share_channel_name: label });

  private shared() {
    const { course_pack } = this.props.parent.data;
    return {
      share_content_type: '成长专栏',
      share_page_name: '成长专栏详情页',
      share_content_name: course_pack.name,
      share_content_age: reportedAge(course_pack),
    };
  }

  override renderArea() {
    const { banner_detail, name, desc, now_c_num, chapter_num, buy_num, is_hot } =
      this.props.parent.data.course_pack;
    return (
      <View style={styles.header}>
        <CacheImage source={{ uri: banner_detail }} style={styles.banner} />
        <Text style={styles.name} numberOfLines={2}>
          {name}
        </Text>
        <Text style={styles.desc} numberOfLines={1}>
          {desc}
        </Text>
        <View style={styles.counts}>
          <Text style={styles.count} numberOfLines={1}>
            {`更新至${now_c_num}/${chapter_num}讲  |  ${buy_num}人加入学习`}
          </Text>
          {is_hot === 0 && (
            <IconFont name="HotNew" size={Variable.font14} color={Variable.pale_red} />
          )}
        </View>
        <CoursePackSharePopup ref={this.popup} parent={this} />
      </View>
    );
  }
}

/**
 * The 32 is the header's side padding. With a `wWdith` of 375 this gives 343, and the banner below
 * becomes 343 by 140; other widths keep that proportion.
 */
const WIDTH = Variable.wWdith - 32;

const styles = StyleSheet.create({
  header: {
    paddingTop: 8,
    paddingHorizontal: 16,
    paddingBottom: 16,
    borderBottomWidth: 10,
    borderBottomColor: Variable.background_new,
  },
  banner: { width: WIDTH, height: (WIDTH * 140) / 343, borderRadius: 10 },
  name: {
    marginTop: 14,
    fontSize: Variable.font18,
    lineHeight: 26,
    fontWeight: '600',
    color: Variable.black_three,
  },
  desc: { marginTop: 4, fontSize: Variable.font14, lineHeight: 20, color: Variable.dark_grey },
  counts: { marginTop: 8, flexDirection: 'row', alignItems: 'center', gap: 6 },
  count: { flexShrink: 1, fontSize: Variable.font12, lineHeight: 18, color: Variable.basalt_grey },
});
