/*
 * Lists the lectures of a college under a heading that leads to LiveHome. The cards share one
 * poster popup: a card calls onShare with an id, and share passes it on through the ref.
 */
import { createRef } from 'react';

import { LivePosterPopup } from '@/common/share/LivePosterPopup';
import { Area } from '@/core/Area';
import type { LectureEntry } from '@/page/live/records';

import type { CollegeDetail } from '../CollegeDetail';
import { CollegeLiveItem } from './CollegeLiveItem';
import { SectionHeading } from './SectionHeading';

/**
 * The parent must be the college page itself, because the membership of the user is read from its
 * data.
 */
type Props = { parent: CollegeDetail; lectures: LectureEntry[] };

/** The lectures that go with a college. */
export class CollegeLive extends Area<Props> {
  private posters = createRef<LivePosterPopup>();
  private more = { text: '更多', onPress: () => this.naviTo('LiveHome') };

  /**
   * The ref is null until the popup is mounted, and a call before that does nothing.
   */
  private share = (id: number) => this.posters.current?.share(id);

  override renderArea() {
    const { parent, lectures } = this.props;
    return (
      <>
        <SectionHeading
          title="专家直播讲座"
          line="Orlesk及专家全年20场育儿直播讲座"
          more={this.more}
        />
        {lectures.map((lecture) => (
          <CollegeLiveItem
            key={lecture.id}
            parent={this}
            data={lecture}
            vip={parent.data.user_info?.vip}
            onShare={this.share}
          />
        ))}
        <LivePosterPopup ref={this.posters} parent={this} />
      </>
    );
  }
}
