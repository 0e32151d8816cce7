/*
 * Draws one question as a card that opens its detail screen. A list can set the cards in one
 * shared panel with lines between them, or as separate blocks. On Android the card also follows an
 * event that tells whether it is covered: hearsTaps falls at once and rises again only after a
 * delay, and onPress checks it first. Visitors are sent to the login with the detail screen as
 * their destination.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { trimAll } from '@/common/util/Format';
import { Marked } from '@/common/widgets/bars/Marked';
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import { isAndroid } from '@/platform/system';
import { Images } from '@/res/images';

import type { KitQuestion } from '../records';
import { sexText } from '../rules';

type Props = {
  data: KitQuestion;
  /** The place in a list whose cards share one panel. */
  index?: number;
  /** The card stands as a block of its own. */
  hideLine?: boolean;
  /** What was searched for is marked. */
  term?: string;
  /**
   * Passed on to the detail screen, which reports it as the source of the visit.
   */
  fromPage?: string;
};

/** A question of the parenting kits: whose child it is about, and what happened. */
export class ParentingItem extends Area<Props> {
  /**
   * Changed only by the event listener, so on other platforms it stays true.
   */
  private hearsTaps = true;
  private pending: ReturnType<typeof setTimeout> | undefined;

  protected override didMount() {
    // On Android, taps on a wheel that covers the list would reach the cards under it.
    if (!isAndroid) return;
    this.listen('_scrollTopEnableNode', (isUncovered) => {
      // Cleared on either event: if a wheel opens within 400 ms of the last one closing, the old
      // timer would otherwise let taps through under the open wheel.
      clearTimeout(this.pending);
      if (isUncovered) this.pending = setTimeout(() => (this.hearsTaps = true), 400);
      else this.hearsTaps = false;
    });
    // Leaves no timer running for a card that has gone.
    this.whenLeaving(() => clearTimeout(this.pending));
  }

  override renderArea() {
    return this.renderItem(this.props.data, this.props.index);
  }

  /**
   * Without hideLine, a card gets a line on top unless its index is 0; one without an index gets
   * the line too. An empty summary drops the whole headline, icon included, and the episode then
   * leads the card.
   */
  private renderItem(kit: KitQuestion, index?: number) {
    const { age, summary, episode } = kit;
    return (
      <TouchableOpacity
        style={[styles.card, this.props.hideLine ? styles.block : index !== 0 && styles.ruled]}
        activeOpacity={0.7}
        accessibilityRole="button"
        onPress={this.onPress}
      >
        {summary ? (
          <View style={styles.headline}>
            <Image source={Images.icon_parenting_kit} style={styles.icon} />
            <Text style={styles.summary} numberOfLines={1}>
              <Marked text={summary} term={this.props.term} />
            </Text>
          </View>
        ) : null}
        <Text style={styles.episode} numberOfLines={2}>
          <Marked text={trimAll(episode)} term={this.props.term} />
        </Text>
        <View style={styles.tags}>
          {this.renderTag(`${age}岁`)}
          {this.renderTag(sexText(kit))}
        </View>
      </TouchableOpacity>
    );
  }

  private renderTag(text: string) {
    return (
      <View style={styles.tag}>
        <Text style={styles.tagText}>{text}</Text>
      </View>
    );
  }

  /**
   * A tap on a covered card is dropped, not kept for later. Both ways on use the same params, so a
   * visitor's destination is the same question that a signed-in user opens directly.
   */
  private onPress = () => {
    if (!this.hearsTaps) return;
    const { data, fromPage } = this.props;
    const params = { id: data.id, fromPage };
    if (LoginState.getVisitorState()) this.showLogin({ name: 'QuestionDetail', params });
    else this.naviTo('QuestionDetail', params);
  };
}

/**
 * block comes after card in the style list and overrides it: side margins go from 16 to 0 and the
 * top padding from 16 to 14, while the bottom padding stays 16.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 16, marginHorizontal: 16 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colour.line },
  block: {
    marginHorizontal: 0,
    marginBottom: 12,
    paddingTop: 14,
    paddingHorizontal: 16,
    backgroundColor: Variable.white,
  },
  headline: { flexDirection: 'row', alignItems: 'center', marginBottom: 8 },
  icon: { width: 24, height: 24, marginRight: 6 },
  summary: { flex: 1, fontSize: Variable.font15, fontWeight: '500', color: Variable.black_five },
  episode: { fontSize: Variable.font13, lineHeight: 20, color: Variable.dark_grey },
  tags: { flexDirection: 'row', gap: 8, marginTop: 10 },
  tag: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 40,
    height: 24,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: Variable.background_normal,
  },
  tagText: { fontSize: Variable.font12, color: Variable.basalt_grey },
});
