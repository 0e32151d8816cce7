/*
 * Shows one question to the experts with the answer to it, fetched by `id`. The record's
 * `link_access` then picks one of two endings: the open one gives the text and the appraisal
 * footer, the locked one a teaser at most and a mask. The share poster and the notice are mounted
 * beside the scroll view and opened through refs, so the header icon, the player and the mask can
 * reach them without any state on the page.
 */
import { createRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Event } from '@/core/Event';
import { GA } from '@/core/GA';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';

import { AppraiseFooter } from './detail/AppraiseFooter';
import { AudioPlayer } from './detail/AudioPlayer';
import { ExpertAnswerText } from './detail/ExpertAnswerText';
import { ExpertQuestionHeader } from './detail/ExpertQuestionHeader';
import { Mask } from './detail/Mask';
import { RespondentSection } from './detail/RespondentSection';
import { ExpertPopup } from './ExpertPopup';
import type { ExpertQuestionDetailRecord } from './records';
import { ExpertSharePopup } from './share/ExpertSharePopup';

type Param = {
  id: number | string;
  /** The message that led here. */
  message_id?: number | string;
};

/** A question with its expert's answer, which the service opens or keeps locked. */
export class ExpertQuestionDetail extends Page<Param, ExpertQuestionDetailRecord> {
  static override navigationOptions = Page.CustomIconNaviHeader('专家支招');

  protected override readonly neededParams = ['id'];
  private notice = createRef<ExpertPopup>();
  private poster = createRef<ExpertSharePopup>();

  protected override didMount() {
    this.setHeader({ icon: 'NewShare', onPress: this.share });
    // Another screen can make this one fetch its record again by triggering this event, for
    // instance when the answer's access may have changed.
    this.listen(Event.EXPERT, () => this.renew());
    this.noticePageRefresh('PersonalAdoptMessage');
    this.noticePageRefresh('PersonalAskMessage');
    this.noticePageRefresh('PersonalMessage');
  }

  /**
   * A missing or empty `message_id` is sent as 0. `renderPage` reads fields of the record without
   * a guard, so it must not run before this query has delivered one.
   */
  override loadRemoteData() {
    const { id, message_id } = this.param;
    return {
      req: this.query<ExpertQuestionDetailRecord>('/expert/v1/question_info', {
        id,
        message_id: message_id || 0,
      }),
      need: true,
    };
  }

  /**
   * An arrow property, because it is handed over bare to both the header icon and the mask and
   * still needs `this`. Both places therefore log the same event.
   */
  private share = () => {
    GA.event('expert', 'EVENT_CLICK_EXPERT_SHARE_UNLOCK');
    this.poster.current?.show({ id: this.param.id });
  };

  private onShowAddVip = () => {
    GA.event('expert', 'EVENT_CLICK_EXPERT_SHARE');
    this.notice.current?.show();
  };

  /**
   * The player depends on `link` alone, not on `link_access`, so it also appears above a locked
   * answer. That is why it is given a way to open the notice.
   */
  override renderPage() {
    this.statusBarBlackWhite();
    const { data } = this;
    const { id } = this.param;
    return (
      <View style={styles.page}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <ExpertQuestionHeader data={data} />
          <View style={styles.answer}>
            <RespondentSection parent={this} expert={data.respondent_info} />
            {data.link ? (
              <AudioPlayer parent={this} id={id} data={data} onShowAddVip={this.onShowAddVip} />
            ) : null}
          </View>
          {data.link_access ? this.renderOpen() : this.renderLocked()}
        </ScrollView>
        <ExpertSharePopup ref={this.poster} parent={this} />
        <ExpertPopup ref={this.notice} parent={this} isDetail />
      </View>
    );
  }

  /**
   * An answer without text, such as one that was only spoken, still gets the footer.
   */
  private renderOpen() {
    const { ans_content } = this.data;
    return (
      <>
        {ans_content ? <ExpertAnswerText parent={this} html={ans_content} /> : null}
        <AppraiseFooter parent={this} id={this.param.id} data={this.data} />
      </>
    );
  }

  /** What was written gives a taste of itself; what was said doesn't. */
  private renderLocked() {
    const { link, ans_content, unlock_access } = this.data;
    // With a `link` the teaser is empty even if there is text too, so a locked spoken answer shows
    // the mask alone. Without one, the teaser is whatever `ans_content` holds.
    const teaser = link ? '' : ans_content;
    // `isOverText` tells the mask whether a teaser lies under it. Leaving out `onShare` when
    // `unlock_access` is falsy keeps the mask from offering a share that would unlock nothing.
    return (
      <>
        {teaser ? <ExpertAnswerText parent={this} html={teaser} isTeaser /> : null}
        <Mask
          parent={this}
          isOverText={!!teaser}
          onShare={unlock_access ? this.share : undefined}
        />
      </>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_normal },
  content: { flexGrow: 1 },
  answer: { marginTop: 10, paddingBottom: 16, backgroundColor: Variable.white },
});
