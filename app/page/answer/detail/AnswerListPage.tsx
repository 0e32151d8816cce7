/*
 * Pages through the answers of one question and draws them below the question, which is the header
 * of the same list. The page class fetches and unpacks the answers, and the list class draws
 * header, rows and end from what the page holds. Both work on the data of the parent AnswerDetail,
 * whose answer count is shown in the header and lowered when an answer is dropped. A renewal is
 * handed up to that parent unless the caller says that the change is already known.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { Button } from '@/common/widgets/parts/Button';
import { GA } from '@/core/GA';
import { LoginState } from '@/core/stores/LoginState';
import type { Params } from '@/core/types';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { AnswerDetail } from '../AnswerDetail';
import type { AnswerRecord } from '../records';
import { AnswerItem } from './AnswerItem';
import { QuestionBody } from './QuestionBody';

type Reply = { ans?: AnswerRecord[] };

/** The answers of a question, under the question itself. */
export class AnswerListPage extends PagedPage<
  AnswerRecord,
  Reply,
  Params,
  { parent: AnswerDetail; askID: number | string }
> {
  /**
   * Answers asked for at a time; it reaches askPage as its second argument.
   */
  override per = 5;
  protected override idOf = ({ id }: AnswerRecord) => id;

  override askPage(page: number, per: number) {
    return this.query<Reply>('/qanda/ansList', { ask_id: this.props.askID, page, per });
  }

  /**
   * A missing reply, or one without ans, gives undefined and not an empty array, so the caller has
   * to cope with both.
   */
  override rowsOf(reply: Reply | undefined) {
    return reply?.ans;
  }

  /**
   * Keeps the count in step with the rows: 5 answers become 4, and a count of 0 stays 0 instead of
   * turning negative. The parent is redrawn too, because it holds the question record that was
   * changed.
   */
  override drop(answer: AnswerRecord) {
    const { ask } = this.props.parent.data;
    ask.num_ans = Math.max(0, ask.num_ans - 1);
    this.props.parent._refresh();
    super.drop(answer);
  }

  /** The question above them counts the answers. */
  override renewScreen(isKnown?: boolean) {
    // With isKnown only this list renews itself. Without it the parent does the renewing, so that
    // the question and its count are brought up to date as well.
    if (isKnown) super.renewScreen(isKnown);
    else this.props.parent.renewScreen();
  }

  override renderPage() {
    return <TopicCommentList parent={this} isHideToast />;
  }
}

class TopicCommentList extends PagedList<AnswerRecord, { parent: AnswerListPage }> {
  private get detail() {
    return this.owner.props.parent;
  }

  /**
   * Takes the refresh control out of the inherited settings and passes on the rest unchanged.
   */
  override selfProps() {
    const { refreshControl: _none, ...settings } = super.selfProps();
    return settings;
  }

  /** The question and the number of answers stand above the rows. */
  override extraData() {
    // A changed count gives a new value here, which makes the list draw again even when nothing
    // else it was given differs.
    return this.detail.data.ask.num_ans;
  }

  override renderHeader() {
    const { data, showImgPreview } = this.detail;
    const { ask } = data;
    // The note about having no answers belongs to the header, so it follows the question directly.
    // It depends on the loaded rows, not on num_ans.
    return (
      <>
        <QuestionBody parent={this} ask={ask} onPicture={showImgPreview} />
        <View style={styles.band} />
        <View style={styles.head}>
          <View style={styles.mark} />
          <Text style={styles.title}>{`全部回答 共${ask.num_ans || 0}条`}</Text>
        </View>
        {!this.owner.dataList?.length && (
          <View style={styles.empty}>
            <Image source={Images.pic_studyrecord_noresults} style={styles.picture} />
            <Text style={styles.none}>暂时还没有回答，快来写第一个回答吧</Text>
          </View>
        )}
      </>
    );
  }

  /**
   * The row hands back its own record when it is deleted, and drop then lowers the count and
   * removes it.
   */
  override renderRow({ item }: ListRow<AnswerRecord>) {
    return (
      <AnswerItem
        parent={this}
        data={item}
        question={this.detail.data}
        onDeleted={() => this.owner.drop(item)}
      />
    );
  }

  /**
   * A visitor is shown the login and this call ends there; only a signed-in user is taken on to
   * the page for asking.
   */
  private ask = () => {
    GA.event('post', 'EVENT_CLICK_POST_ASK');
    if (LoginState.getVisitorState()) this.showLogin();
    else this.naviTo('AnswerAsk');
  };

  protected override renderEnd() {
    // Three cases: without rows the end stays blank, as the header already has its note; with
    // pages still to come the inherited end is shown; on the last page the invitation to ask
    // stands above it.
    if (!this.owner.dataList?.length) return <View />;
    if (!this.isLastPage()) return super.renderEnd();
    return (
      <View style={styles.more}>
        <Text style={styles.question}>还有更多育儿问题？</Text>
        <Button outlined small text="发起提问" color={Variable.light_oragge} onPress={this.ask} />
        {super.renderEnd()}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  band: { height: 10, backgroundColor: Variable.background_new },
  head: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    backgroundColor: Variable.white,
  },
  mark: { width: 3, height: 14, borderRadius: 2, backgroundColor: Colour.accent },
  title: {
    marginLeft: 8,
    fontSize: Variable.font16,
    fontWeight: '600',
    color: Variable.black_five,
  },
  empty: { alignItems: 'center', paddingBottom: 40, backgroundColor: Variable.white },
  picture: { width: 160, height: 160 },
  none: { marginTop: 8, fontSize: Variable.font14, color: Variable.warm_grey },
  more: { alignItems: 'center', paddingTop: 24, backgroundColor: Variable.white },
  question: { marginBottom: 12, fontSize: Variable.font14, color: Variable.dark_grey },
});
