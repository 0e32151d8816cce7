/*
 * Shows one question with its answers and lets the user answer, share, edit or delete it. The id
 * comes from the params under either of two names, and the whole screen follows it: the question
 * is loaded here, the answers by AnswerListPage. Footer, menu and picture preview are reached
 * through refs, which are null until the page is drawn. When the screen is asked for another
 * question, _mergeParam first clears what belonged to the last one. Lists elsewhere are told to
 * refresh when the question is opened and after it is deleted.
 */
import { createRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { Share, SHARE_TARGET } from '@/common/share/Share';
import { deleteOwn } from '@/common/util/deleteOwn';
import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { ImagePreview } from '@/common/widgets/media/ImagePreview';
import { MsgEmpty } from '@/common/widgets/parts/Empty';
import { IMAGE_HOST } from '@/core/AppConfig';
import { GA } from '@/core/GA';
import { Page } from '@/core/Page';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { alert } from '@/platform/alert';
import { Analytics } from '@/platform/analytics';

import { questionDeletion } from './deletions';
import { AnswerListPage } from './detail/AnswerListPage';
import { confirm } from './detail/confirm';
import { MoreModal } from './detail/MoreModal';
import { QuestionFooter } from './detail/QuestionFooter';
import { FEEDS } from './feed/FEEDS';
import type { AskDetailReply } from './records';

type Param = {
  askID?: number | string;
  /** The same from a link. */
  ask_id?: string;
  /** The message that led here. */
  message_id?: number | string;
  /** The user wanted to care about the question and had to sign in for it. */
  isClickCare?: boolean;
};

/**
 * Ids may be numbers or strings: { ask_id: '42' } gives 42. What is no number becomes NaN and
 * falls through to 0, which means that there is no question. askID wins when both are given.
 */
const idOf = ({ askID, ask_id }: Param) => Number(askID) || Number(ask_id) || 0;

/** By the `tip_error` of the message that led here; every other says that an adoption was taken back. */
const GONE: Record<number, string | undefined> = {
  1: '该回答已被删除！',
  2: '该回复已被删除！',
};

const PICTURE = `${IMAGE_HOST}/stable/1/qanda.jpg`;

/** A parent's question with its answers. */
export class AnswerDetail extends Page<Param, AskDetailReply> {
  static override navigationOptions = Page.NoneNaviHeader();

  private answers = createRef<AnswerListPage>();
  private footer = createRef<QuestionFooter>();
  private preview = createRef<ImagePreview>();
  private more = createRef<MoreModal>();
  /**
   * Set while sharing is under way; further taps get this same promise. It is cleared on failure
   * too, so sharing can be tried again.
   */
  private sharing?: Promise<void>;
  /** The parent knows what has become of it. */
  private toldMessage?: Param['message_id'];

  private get askID() {
    return idOf(this.param);
  }

  protected override lacksParams() {
    return !this.askID;
  }

  protected override namesOther(param: Param) {
    // Compared as numbers, so '42' and 42 are the same question. Params without an id, such as a
    // message alone, don't name another one.
    const id = idOf(param);
    return !!id && id !== this.askID;
  }

  /** The open screen may be asked for another question, by either name: nothing of the last one stays. */
  override _mergeParam(param: Param = {}) {
    // With { askID: 5 } open and { ask_id: '8' } coming in, a kept askID would win in idOf and the
    // screen would stay at 5. The new params are spread last, so they override the cleared ones.
    const ofLast = { askID: undefined, ask_id: undefined, message_id: undefined };
    super._mergeParam({ ...(this.namesOther(param) && ofLast), ...param });
  }

  protected override didMount() {
    for (const tab of ['AskHome', 'AnswerHome'] as const) this.noticeAskAnswerPageRefresh(tab);
    for (const screen of ['PersonalAdoptMessage', 'PersonalAskMessage', 'PersonalMessage'] as const)
      this.noticePageRefresh(screen);
  }

  override loadRemoteData() {
    // 0 is sent when no message led here.
    const { message_id = 0 } = this.param;
    return {
      req: this.query<AskDetailReply>('/qanda/askDetail', { ask_id: this.askID, message_id }),
      need: true,
      callback: this.tellWhatIsGone,
    };
  }

  private tellWhatIsGone = () => {
    const { message_id = 0 } = this.param;
    const { tip_error } = this.data;
    // Loading again for the same message stays quiet; another message may alert again. Before the
    // first load toldMessage is undefined, which differs even from the 0 of no message.
    if (tip_error && message_id !== this.toldMessage)
      alert(GONE[tip_error] ?? '该回答已被取消采纳！', '', [{ text: '确认' }]);
    this.toldMessage = message_id;
  };

  override renew(param?: Partial<Param>) {
    super.renew(param);
    // The answers are loaded by their own list, so renewing the question alone would leave them
    // old.
    this.answers.current?.renew();
  }

  override componentDidUpdate(): void {
    // The footer exists only once the question is drawn, so the wish waits in the params until an
    // update finds it.
    if (!this.param.isClickCare || !this.footer.current) return;
    // Cleared before care() runs: an update that follows from it must not care a second time.
    this.param.isClickCare = false;
    this.footer.current.care();
  }

  showImgPreview = (url: string): void => this.preview.current?.show(url);

  private showMoreModal = () => this.more.current?.show();

  /**
   * The whole reply goes along, and AnswerAsk takes its `ask` as the question to change.
   */
  private onEdit = () => this.naviTo('AnswerAsk', { data: this.data });

  private onDelete = () =>
    confirm('是否确认删除该问答？', async () => {
      // The lists are refreshed only after the deletion has gone through; if it throws, they are
      // left alone.
      await deleteOwn(this, questionDeletion(this.askID), () => this.closeScreen());
      FEEDS.forEach((list) => this.noticePageRefresh(list));
    });

  private onAnswer = () => {
    const { ask, is_inst: isInstructor } = this.data;
    GA.event('post', 'EVENT_CLICK_POST_ANSWER', ask.title);
    // Renamed to the params that AnswerReply reads; askID is the one it can't do without.
    const { id: askID, title: askTitle, content } = ask;
    this.naviTo('AnswerReply', { isInstructor, askID, askTitle, content });
  };

  /** A slow service must not open WeChat once for each tap. */
  private onShare = () => (this.sharing ??= this.share().finally(() => (this.sharing = undefined)));

  private async share() {
    const { ask, ut } = this.data;
    GA.event('post', 'EVENT_CLICK_POST_SHARE', ask.title);
    await this.sendReport('/newshare/score', { id: this.askID });
    // The user may have moved on during the report, and WeChat must not open from a screen that is
    // no longer in front.
    if (!this.isOnTop()) return;
    if (!(await Share.isInstall(SHARE_TARGET.WEIXIN))) {
      alert('尚未安装应用');
      return;
    }
    this._shareSensor();
    const { msg } = await Share.shareMiniCard({
      title: ask.title,
      description: '这个问答很棒推荐给你',
      path: `pages/problem/problemDetail/problemDetail?id=${this.askID}&s=1&u=${ut}`,
      miniThumb: PICTURE,
      webpageUrl: PICTURE,
    });
    this.showMsg(msg);
  }

  private _shareSensor() {
    const { id, title, age } = this.data.ask;
    // Both events carry the same facts. Only an age of 1 is reported as '0-6'; everything else, a
    // missing age included, becomes '6+'.
    const facts = {
      share_content_type: '互助问答',
      share_page_name: '互助问答问题详情页',
      share_content_name: title,
      share_content_age: age === 1 ? '0-6' : '6+',
    };
    Analytics.track('click_share', { ...facts, share_content_id: id });
    Analytics.track('click_share_channel', { ...facts, share_channel_name: '微信好友' });
  }

  /** Only the service's words tell that a question is gone; anything else can be tried again. */
  override renderErr() {
    const { error, msg = '' } = this.result;
    const isGone = error > 0 && msg.includes('删除');
    return (
      <View style={styles.page}>
        <PlainTitleBar parent={this} title="详情" />
        {isGone ? <MsgEmpty text={msg} /> : super.renderErr()}
      </View>
    );
  }

  protected override renderWayBack() {
    // The loaded page and the error view each draw a title bar of their own, so the inherited way
    // back is needed only while loading.
    return this.__loading ? super.renderWayBack() : null;
  }

  override renderPage() {
    this.statusBarBlackWhite();
    // The menu for editing and deleting is offered only on the user's own question.
    const { ask } = this.data;
    return (
      <View style={styles.page}>
        <View style={styles.bar}>
          <PlainTitleBar
            parent={this}
            title="详情"
            right={ask.is_mine ? this.renderMore() : undefined}
          />
        </View>
        <View style={styles.answers}>
          <AnswerListPage ref={this.answers} parent={this} askID={this.askID} />
        </View>
        <QuestionFooter
          ref={this.footer}
          parent={this}
          ask={ask}
          onAnswer={this.onAnswer}
          onShare={this.onShare}
        />
        <ImagePreview ref={this.preview} parent={this} />
        <MoreModal ref={this.more} parent={this} onEdit={this.onEdit} onDelete={this.onDelete} />
      </View>
    );
  }

  private renderMore() {
    return (
      <TouchableOpacity
        style={styles.more}
        accessibilityRole="button"
        accessibilityLabel="更多"
        onPress={this.showMoreModal}
      >
        <IconFont name="More" size={22} color={Variable.black_two} />
      </TouchableOpacity>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_new },
  /** Over the answers that are scrolled under it. */
  bar: { zIndex: 1, boxShadow: '0 2px 10px rgba(40,37,37,0.06)' },
  answers: { flex: 1 },
  more: { height: 44, paddingHorizontal: 15, justifyContent: 'center' },
});
