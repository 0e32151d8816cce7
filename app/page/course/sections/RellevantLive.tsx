/*
 * Shows the live lectures that go with a course or topic and can swap them for others. The
 * parent's record supplies the first list; an exchange asks the server and keeps the reply in
 * `exchanged`, which takes precedence while it isn't empty. Records with short keys are renamed
 * before they reach `LiveItem`. Sharing a lecture fetches a card and opens the popup with it.
 */
import { createRef } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { SharePopup, type ShareCard } from '@/common/share/SharePopup';
import { Area } from '@/core/Area';
import type { Base } from '@/core/Base';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { LiveItem } from '@/page/live/LiveItem';
import type { LectureEntry, RelatedLecture } from '@/page/live/records';

import { blockStyles } from './blockStyles';

/** Records of courses have short keys for it, those of topics the usual ones. */
type Lecture = RelatedLecture | LectureEntry;

type Props = {
  /** Any screen whose record names lectures. */
  parent: Base<object> & {
    data: {
      relate_live?: Lecture[];
      info?: { course_id: number };
      user_info?: { vip: number } | null;
    };
    /**
     * Optional, since a screen without a player has nothing to stop.
     */
    stopPlay?(): void;
  };
  /** The kind of topic that the screen shows. Topics of some kinds have lectures of their own. */
  ctype?: number | string;
};

const KINDS_WITH_OWN_LECTURES = [2, 3, 4];
/** The press is seen before the lectures change. */
const EXCHANGE_DELAY_MS = 300;

/** Lectures that go with a course or a topic, and others in exchange for them. */
export class RellevantLive extends Area<Props> {
  /** What the last exchange brought. */
  private exchanged: RelatedLecture[] = [];
  private sharePopup = createRef<SharePopup>();

  override renderArea() {
    const { parent, ctype } = this.props;
    // An empty reply falls back to the parent's list, so an exchange can't leave the block blank.
    const lectures = this.exchanged.length ? this.exchanged : parent.data.relate_live;
    if (!lectures?.length) return null;
    // The kind may arrive as a string: "3" becomes 3 and matches. Undefined becomes NaN, which is
    // not in the list. A match changes the title and removes the exchange button.
    const areOwn = KINDS_WITH_OWN_LECTURES.includes(Number(ctype));
    return (
      <View style={[blockStyles.block, areOwn && styles.own]}>
        <View style={styles.header}>
          <Text style={blockStyles.title}>{areOwn ? '相关直播讲座' : '相关直播推荐'}</Text>
          {!areOwn && parent.data.info && this.renderChange()}
        </View>
        {lectures.map((lecture) => (
          <LiveItem
            key={lecture.id}
            parent={this}
            data={'stu' in lecture ? withUsualKeys(lecture) : lecture}
            vip={parent.data.user_info?.vip}
            onShare={this.onShare}
            stopPlay={() => parent.stopPlay?.()}
          />
        ))}
        <SharePopup ref={this.sharePopup} parent={this} />
      </View>
    );
  }

  private renderChange() {
    return (
      <TouchableOpacity
        style={styles.change}
        activeOpacity={0.7}
        accessibilityRole="button"
        onPress={this.onChange}
      >
        <Text style={styles.changeText}>换一换</Text>
        <IconFont name="Exchange" size={14} color={Variable.light_oragge} />
      </TouchableOpacity>
    );
  }

  private onChange = () => {
    const timer = setTimeout(this.exchange, EXCHANGE_DELAY_MS);
    // Leaving within the delay cancels the request.
    this.whenLeaving(() => clearTimeout(timer));
  };

  private exchange = async () => {
    const { info } = this.props.parent.data;
    // The button is drawn only with `info`, but the delay lies between press and request, so it is
    // looked at again; the request needs the course's id.
    if (!info) return;
    const { result, data } = await this.query<{ list?: RelatedLecture[] }>(
      '/course/v1/live_switch',
      { course_id: info.course_id },
    );
    // On an error the lectures on screen stay as they are. A good reply without a list counts as
    // empty.
    if (result.error !== 0) return;
    this.exchanged = data?.list ?? [];
    this._refresh();
  };

  /**
   * The popup opens only when the reply has no error and carries a card; otherwise the press has
   * no visible effect.
   */
  private onShare = async (id: number) => {
    const card = { type: 1, id };
    const { result, data } = await this.query<ShareCard>('/promote/v1/wx_share_card', card);
    if (result.error === 0 && data) this.sharePopup.current?.show(data);
  };
}

/**
 * Takes three short keys out and copies the rest unchanged: `{ id: 7, a_nm: 'A', stu: 3 }` gives
 * id 7, `ahchor_name` 'A' and `status` 3. The caller recognises such a record by its having `stu`,
 * so that key must be present even when the others aren't.
 */
const withUsualKeys = ({ a_nm, s_md, stu, ...lecture }: RelatedLecture): LectureEntry => ({
  ...lecture,
  ahchor_name: a_nm,
  sell_mode: s_md,
  status: stu,
});

/**
 * In `change`, the margin of -10 cancels the top padding of 10: the area to press grows while the
 * text stays level with the title.
 */
const styles = StyleSheet.create({
  own: { borderTopWidth: 0 },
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
