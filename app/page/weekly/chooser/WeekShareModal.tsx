/*
 * Fetches the QR code for the week's posters, shows them in a carousel and shares the middle one
 * to Moments. Opening stores the task and raise starts the load, which puts the task and its code
 * in place together. The button then leads through the text sheet, or past it when there are no
 * texts, to the share sheet, which gets its payload from shareData and reports back to
 * shareCallback. State lives in plain fields, so changes that must show are followed by _refresh.
 */
import { createRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { SHARE_TARGET, type ShareResult } from '@/common/share/Share';
import { ShareModal } from '@/common/share/ShareModal';
import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { Button } from '@/common/widgets/parts/Button';
import { Popup } from '@/common/widgets/popups/Popup';
import { ErrorView } from '@/core/views/ErrorView';
import { Loading } from '@/core/views/Loading';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';

import type { WeeklyTask } from '../records';
import { postersOf } from '../rules';
import { ShareDescModal } from './ShareDescModal';
import { WeekShareSwipe } from './WeekShareSwipe';

/** The week's posters, one of which goes to Moments with a text that the parent pastes there. */
export class WeekShareModal extends Popup {
  /** The task that the pop-up was opened with, and the one whose posters it shows since their QR code came. */
  private asked!: WeeklyTask;
  /**
   * Undefined until a load succeeds, which renderBody takes as the sign to wait. The members that
   * read it with "!" rely on being reached from content drawn after that.
   */
  private infoData?: WeeklyTask;
  private qrCode = '';
  /**
   * Shows just while there is no infoData: if a later load fails, the earlier posters stay on
   * screen.
   */
  private hasFailed = false;
  private isPreparing = false;
  /** The chosen text. */
  private checkText = '';
  /** The poster that was in the middle when the pop-up closed. */
  private index = 0;
  private swipe = createRef<WeekShareSwipe>();
  private texts = createRef<ShareDescModal>();
  private sheet = createRef<ShareModal>();

  override selfProps() {
    return {
      ...super.selfProps(),
      position: 'top' as const,
      coverScreen: true,
      style: { backgroundColor: Variable.white },
    };
  }

  /**
   * The task is stored before the pop-up opens because load reads it from the field, not from an
   * argument.
   */
  override show(info: WeeklyTask): void {
    this.asked = info;
    super.show();
  }

  override raise(): void {
    super.raise();
    void this.load();
  }

  private load = async () => {
    // Held in a local because another show may replace the field during the request; the posters
    // compared and stored below are those of the task this load began with.
    const info = this.asked;
    this.hasFailed = false;
    this._refresh();
    const { result, data } = await this.query<{ qr_code: string }>(
      '/column/v1/weekly_share_qrcode',
    );
    // An answer with error 0 but no data counts as a failure too.
    this.hasFailed = result.error !== 0 || !data;
    if (data && !this.hasFailed) {
      // Must run before infoData is replaced. Equal addresses keep the poster last looked at;
      // going from a.png and b.png to a.png alone compares "a.png,b.png" with "a.png" and returns
      // to 0. On the first load the left side is "undefined", which differs from a list of
      // addresses.
      const isNew = String(this.infoData && postersOf(this.infoData)) !== String(postersOf(info));
      if (isNew) this.index = 0;
      this.infoData = info;
      this.qrCode = data.qr_code;
      Analytics.track('view_choose_poster_page', {
        choose_poster_page_source_location: '主页顶部点击立即分享按钮',
      });
    }
    this._refresh();
  };

  /**
   * Shared by the two click and share events, so that both describe the poster's task in the same
   * fields.
   */
  private get facts() {
    const { id, content_type, content_id, content_name } = this.infoData!;
    return {
      poster_belong_week_id: id,
      poster_association_content_type: content_type,
      poster_association_content_id: content_id,
      poster_association_content_name: content_name,
    };
  }

  private onCheckPoster = () => {
    Analytics.track('click_sure_choose_this_poster_button', this.facts);
    const { content_invite } = this.infoData!;
    // A null, missing or empty list skips the text sheet and shares with an empty text.
    if (content_invite?.length) this.texts.current?.show(content_invite);
    else this.onShare('');
  };

  private onShare = (text: string) => {
    // Set before the share begins, since shareData later reads the text from the field for its
    // event.
    this.checkText = text;
    void this.sheet.current?.onShare(SHARE_TARGET.WEIXIN_CIRCLE, '朋友圈');
  };

  private shareData = async () => {
    Analytics.track('start_friends_share', {
      ...this.facts,
      poster_invitation_text: this.checkText,
    });
    this.setPreparing(true);
    // The picture is taken from the card in the middle at this moment. If the carousel or that
    // card is not mounted, the payload is undefined.
    const payload = await this.swipe.current?.getShotCircle()?.toShare({
      webpageUrl: this.infoData!.rule_url,
      action: 'WeekShareSuccess',
    });
    this.setPreparing(false);
    return payload;
  };

  private setPreparing(isPreparing: boolean) {
    this.isPreparing = isPreparing;
    this._refresh();
  }

  private shareCallback = ({ errCode, msg }: ShareResult) => {
    // The pop-up closes whatever the outcome; a code other than 0 also shows its message.
    this.hide();
    if (errCode !== 0) this.showMsg(msg);
  };

  private onHide = () => this.hide();

  /**
   * Kept without a redraw: the carousel has already moved, and the number matters when it is next
   * drawn.
   */
  private onTurn = (index: number) => {
    this.index = index;
  };

  /** The sheets outlive the pop-up's content: one remembers its text, the other ends the share. */
  override renderArea() {
    return (
      <>
        {super.renderArea()}
        <ShareDescModal ref={this.texts} parent={this} onShare={this.onShare} />
        <ShareModal
          ref={this.sheet}
          parent={this}
          shareData={this.shareData}
          shareCallback={this.shareCallback}
        />
      </>
    );
  }

  override renderHeader() {
    return <PlainTitleBar title="选择海报" color={Variable.black_five} onBack={this.onHide} />;
  }

  override renderBody() {
    if (!this.infoData) return this.renderWait();
    const posters = postersOf(this.infoData);
    return (
      <SafeAreaView edges={['bottom']} style={styles.page}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.posters}>
          <WeekShareSwipe
            // A new list begins with its first poster.
            key={String(posters)}
            ref={this.swipe}
            data={posters}
            qrCode={this.qrCode}
            lines={this.infoData.user}
            index={this.index}
            onTurn={this.onTurn}
          />
        </ScrollView>
        <Button
          text="选此海报"
          busy={this.isPreparing}
          style={styles.button}
          onPress={this.onCheckPoster}
        />
      </SafeAreaView>
    );
  }

  private renderWait() {
    // Retrying calls load, which clears hasFailed and redraws at once, so the loading view
    // replaces the error while the request runs.
    return (
      <View style={styles.page}>
        {this.hasFailed ? <ErrorView refresh={this.load} /> : <Loading />}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_new },
  posters: { flexGrow: 1, justifyContent: 'center', paddingVertical: 24 },
  button: { width: 259, height: 42, marginVertical: 16, alignSelf: 'center' },
});
