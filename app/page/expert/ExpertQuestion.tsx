/*
 * Collects a question to the experts: the child's sex, birth date and region, a description, a
 * summary and tags. What the parent enters is kept apart in `changes` and laid over the known data
 * whenever `form` is read, so drawing, checking and sending see the same values. Each field
 * reports through change, which redraws the page. onSubmit checks the form and asks for
 * confirmation; the sending itself is left to AskingPage, which gets its body from request.
 */
import dayjs from 'dayjs';
import { ScrollView, StyleSheet, Text, TextInput, TouchableOpacity, View } from 'react-native';

import { MultilineTextInput } from '@/common/widgets/forms/MultilineTextInput';
import { AddressRow, BirthRow } from '@/common/widgets/forms/WheelRows';
import { GA } from '@/core/GA';
import { AgeGroup } from '@/core/stores/AgeGroup';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { dismissKeyboard } from '@/platform/keyboard';

import { AskConfirmModal } from './ask/AskConfirmModal';
import { AskingPage } from './ask/AskingPage';
import { ChoiceRow } from './ask/ChoiceRow';
import { QuestionFormFooter } from './ask/QuestionFormFooter';
import { MOST, shortForm, whyNot, type ShortForm } from './ask/rules';

const SEXES = [
  { name: '男孩', id: 1 },
  { name: '女孩', id: 2 },
];
/** Longer texts can be written, to be shortened. */
const MOST_TYPED = 500;

/** Puts a question to the experts on the short form. */
export class ExpertQuestion extends AskingPage {
  static override navigationOptions = AskingPage.SubNaviHeader('专家支招问题收集');

  /**
   * Holds just the fields the parent has touched. Merging the defaults in here would make hasBegun
   * true at once and hide child data that loads later.
   */
  private changes: Partial<ShortForm> = {};

  /**
   * Counts touched fields, not filled ones: a text typed and erased again leaves an empty
   * descContent behind and still counts as begun.
   */
  override get hasBegun() {
    return Object.keys(this.changes).length > 0;
  }

  /** What is known of the child until the parent says otherwise. */
  private get form(): ShortForm {
    const { child_sex, birth } = this.data ?? {};
    // The birth date is in Unix seconds. A missing one, or 0, gives 1 January of the current year.
    const day = birth ? dayjs.unix(birth) : dayjs().startOf('year');
    // The spread must stay last, so that the parent's entries replace the defaults above it. A
    // child_sex other than 2 is taken as 1, and an address of -1 means that none is chosen yet.
    return {
      sex: child_sex === 2 ? 2 : 1,
      birth: day.format('YYYY-MM-DD'),
      address: -1,
      descContent: '',
      summaryContent: '',
      tags: [],
      ...this.changes,
    };
  }

  /**
   * Merges into a new object, so fields not named keep their entries: after { sex: 2 }, a change
   * of { address: 5 } leaves both. `changes` is a plain field that React doesn't watch, hence the
   * call to _refresh.
   */
  private change(change: Partial<ShortForm>) {
    this.changes = { ...this.changes, ...change };
    this._refresh();
  }

  protected request() {
    return shortForm(this.form, this.param.rank_id!);
  }

  /**
   * The press is counted before the check, so refused attempts are in the figure too. The keyboard
   * goes first to leave the message or the confirmation in view. whyNot gives a reason to show, or
   * nothing when the form may go on.
   */
  onSubmit = async (): Promise<void> => {
    GA.event('EVENT_CLICK_EXPERT_SUBMIT');
    dismissKeyboard();
    const reason = whyNot(this.form);
    if (reason) this.showMsg(reason);
    else await this.confirm();
  };

  /**
   * Counts the questions that were taken, as against the presses counted in onSubmit.
   */
  protected override onTaken() {
    GA.event('EVENT_CLICK_EXPERT_SUCCESS_OK');
  }

  override renderPage() {
    return (
      <View style={styles.page}>
        <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
          {this.renderTip()}
          {this.renderChild()}
          {this.renderTexts()}
          {this.renderTags()}
        </ScrollView>
        <QuestionFormFooter isSending={this.isSending} onPressFooter={this.onSubmit} />
        <AskConfirmModal ref={this.confirmation} parent={this} onSubmit={this.onAgainSubmit} />
      </View>
    );
  }

  private renderTip() {
    const { srv_tip } = this.data ?? {};
    if (!srv_tip) return null;
    return (
      <View style={styles.tip}>
        <View style={styles.disc}>
          <IconFont name="ExpertMsg" size={16} color={Variable.light_oragge} />
        </View>
        <Text style={styles.tipText}>{srv_tip}</Text>
      </View>
    );
  }

  /**
   * A new birth date also clears the tags. They are kept by place in the offered list, and the
   * date decides which list is offered: a tag left in second place would otherwise tick the second
   * entry of the other list. The -1 for no address is turned into undefined, so the row isn't
   * handed it as a code.
   */
  private renderChild() {
    const { sex, birth, address } = this.form;
    return (
      <View style={styles.block}>
        <View style={styles.sex}>
          <Text style={styles.label}>孩子性别</Text>
          {SEXES.map(({ name, id }) => (
            <ChoiceRow
              key={id}
              name={name}
              isChosen={id === sex}
              onPress={() => this.change({ sex: id })}
            />
          ))}
        </View>
        <BirthRow
          parent={this}
          label="孩子出生日期"
          format="YYYY.MM.DD"
          value={birth}
          onChoose={(day) => this.change({ birth: day, tags: [] })}
        />
        <AddressRow
          parent={this}
          label="所在地区"
          separator="-"
          value={address === -1 ? undefined : address}
          onChoose={(code) => this.change({ address: code })}
        />
      </View>
    );
  }

  /**
   * The inputs get no value and keep their own text; the form merely hears of each change. Setting
   * descContent or summaryContent from code would therefore alter the count and what is sent, but
   * not what the parent sees. Both take up to MOST_TYPED characters, so the count can pass its
   * limit and turn red while the text is being cut down.
   */
  private renderTexts() {
    const { descContent, summaryContent } = this.form;
    return (
      <>
        <View style={[styles.block, styles.padded]}>
          <Text style={styles.title}>问题描述：</Text>
          <MultilineTextInput
            style={[styles.input, styles.long]}
            maxLength={MOST_TYPED}
            placeholder="请清楚描述您的育儿问题，方便专家正确分析，300字以内。"
            placeholderTextColor="#ccc"
            onChangeText={(text) => this.change({ descContent: text })}
          />
          {renderCount(descContent.length, MOST.content)}
        </View>
        <View style={[styles.block, styles.padded]}>
          <Text style={styles.title}>问题总结：</Text>
          <TextInput
            style={[styles.input, styles.line]}
            maxLength={MOST_TYPED}
            placeholder="请用一句话，总结您的问题，30个字内"
            placeholderTextColor="#ccc"
            onChangeText={(text) => this.change({ summaryContent: text })}
          />
          {renderCount(summaryContent.length, MOST.summary)}
        </View>
      </>
    );
  }

  private renderTags() {
    const { birth, tags } = this.form;
    const { zero, six } = this.data?.options_two ?? {};
    // Follows the date in the form rather than the loaded one, so choosing another date can swap
    // the offered tags at once. Until the options have loaded the list is empty and no chips
    // appear.
    const isOlder = AgeGroup.transBirthToAgeGroup(birth) === AgeGroup.AGE_GROUP_6_P.id;
    const offered = (isOlder ? six : zero) ?? [];
    // Builds a list as long as the offered one, with the id in a ticked place and an empty text
    // elsewhere. With ids 4, 5 and 6 and no tags yet, pressing the second gives ['', 5, '']; the
    // first then gives [4, 5, '']; the second again gives [4, '', '']. The `??` fills places that
    // the old list, empty at first, doesn't have.
    const toggle = (place: number) =>
      this.change({
        tags: offered.map(({ id }, one) =>
          one === place ? (tags[one] ? '' : id) : (tags[one] ?? ''),
        ),
      });
    return (
      <View style={[styles.block, styles.padded]}>
        <Text style={styles.title}>选择分类</Text>
        <View style={styles.chips}>
          {offered.map(({ id, name }, place) => (
            <TouchableOpacity
              key={id}
              style={[styles.chip, !!tags[place] && styles.chosen]}
              accessibilityRole="checkbox"
              aria-checked={!!tags[place]}
              onPress={() => toggle(place)}
            >
              <Text style={[styles.chipText, !!tags[place] && styles.chosenText]}>{name}</Text>
            </TouchableOpacity>
          ))}
        </View>
      </View>
    );
  }
}

/**
 * Red begins past the limit, not at it: with a limit of 30, a text of 30 is still grey and one of
 * 31 is red.
 */
const renderCount = (length: number, most: number) => (
  <Text style={[styles.count, length > most && styles.tooMany]}>{`${length}/${most}`}</Text>
);

/**
 * The inputs set their padding to 0 because Android gives a TextInput padding of its own, which
 * would push the text out of line with the title. At a line height of 23 the long input's 160
 * shows nearly seven lines. Styles for a state, such as chosen and tooMany, are listed after the
 * base style where they are used, as the later one wins.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white_four },
  tip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: 'rgba(255,232,163,0.5)',
  },
  disc: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Variable.white,
  },
  tipText: { flex: 1, fontSize: Variable.font13, lineHeight: 20, color: Colour.ink },
  block: { marginBottom: 10, backgroundColor: Variable.white },
  padded: { padding: 16 },
  /** In line with the rows below. */
  sex: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 24,
    paddingLeft: 24,
    paddingRight: 20,
  },
  label: { flex: 1, fontSize: Variable.font16, color: Variable.dark_grey },
  title: { fontSize: Variable.font16, fontWeight: '600', color: Variable.black_five },
  input: {
    marginTop: 10,
    padding: 0,
    fontSize: Variable.font15,
    lineHeight: 23,
    color: Variable.black_five,
  },
  long: { height: 160 },
  line: { height: 40 },
  count: { textAlign: 'right', fontSize: Variable.font12, color: '#ccc' },
  tooMany: { color: '#FE7575' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginTop: 12 },
  chip: {
    paddingHorizontal: 14,
    paddingVertical: 7,
    borderWidth: 1,
    borderColor: Variable.light_grey,
    borderRadius: 16,
    backgroundColor: Variable.white,
  },
  chosen: { borderColor: Variable.light_oragge },
  chipText: { fontSize: Variable.font14, color: Variable.black_five },
  chosenText: { fontWeight: '500', color: Variable.light_oragge },
});
