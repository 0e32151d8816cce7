/*
 * Loads the earlier lectures of the same type as the page's own and holds the two members'
 * dialogs. `LiveList` gets this component as its parent and reads the lecture, the paged data and
 * the handlers from it, while the lecture itself comes from `LiveDetail`.
 */
import { createRef } from 'react';

import { PagedPage } from '@/common/widgets/lists/PagedPage';

import type { LiveDetail } from '../LiveDetail';
import { LivePopup } from '../LivePopup';
import type { LiveLecture, LiveListData } from '../records';
import { reserveLecture } from '../reserve';
import { LiveList } from './LiveList';
import { LiveVipModal } from './LiveVipModal';

type Props = { parent: LiveDetail };

/**
 * Goes only into the request's `status`; in the records 1 means open for reservation.
 */
const ENDED = 1;

/** What a lecture is about, its button, and the earlier lectures of its type. */
export class LiveComment extends PagedPage<LiveLecture, LiveListData, object, Props> {
  private popup = createRef<LivePopup>();
  private materials = createRef<LiveVipModal>();

  override askPage(page: number, per: number) {
    const { type } = this.lecture;
    return this.query<LiveListData>('/live/v1/list', { status: ENDED, page, per, type });
  }

  /** The page's own. */
  get lecture(): LiveLecture {
    return this.props.parent.data;
  }

  /**
   * An arrow function, because `LiveList` takes it off the instance and passes it on.
   */
  showModal1 = (): void => this.materials.current?.show();

  onShare = (id: number): void => this.props.parent.shareLecture(id);

  /**
   * Unlike `mayReserve` of the rules, this goes by the lecture's `is_vip`, not by a membership
   * level.
   */
  onPressButton = async (): Promise<void> => {
    const { sell_mode, temporary, is_vip } = this.lecture;
    await reserveLecture(this, this.lecture, {
      mayReserve: Boolean(is_vip || temporary || sell_mode === 0),
      source: '讲座详情页',
      onRefused: () => this.popup.current?.show(),
    });
  };

  override renderPage() {
    return (
      <>
        <LiveList parent={this} />
        <LivePopup ref={this.popup} parent={this} />
        <LiveVipModal ref={this.materials} />
      </>
    );
  }
}
