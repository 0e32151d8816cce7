/*
 * Shows the day's card with its date, its title and a button that tells whether the card was
 * taken. That is known from the feed or from `localGot`, which remembers a tap made here, so the
 * label can change before the feed is loaded again. A tap opens the card's page whether it was
 * taken before or not, but a visitor is asked to sign in instead.
 */
import dayjs from 'dayjs';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { LoginState } from '@/core/stores/LoginState';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

import type { DayCard } from '../records';
import { cardStyles } from './cardStyles';
import type { SectionProps } from './SectionProps';
import { SectionTitle } from './SectionTitle';

/** Today's card, which the user takes and shares. */
export class HomeDay extends Area<SectionProps> {
  /** The card that was taken here: the feed doesn't know of it yet. */
  private localGot: number | undefined;

  override renderArea() {
    const { day_sign: card } = this.props.feed;
    if (!card) return null;
    // An id is compared, and not a mere flag kept, so that the mark falls away when the feed
    // brings another card: with a localGot of 1, card 1 is marked and card 2 is open again.
    const isGot = card.status === 0 || card.id === this.localGot;
    return (
      <View style={[cardStyles.section, cardStyles.card, styles.card]}>
        <SectionTitle
          title="育儿日签"
          note={`${dayjs.unix(card.date).format('MM/DD')}  · 分享赚积分`}
          onPressMore={this.onNaviList}
        />
        <TouchableOpacity
          style={styles.body}
          activeOpacity={0.7}
          accessibilityRole="button"
          onPress={() => this.onGet(card)}
        >
          <Text style={styles.title} numberOfLines={2}>
            {card.title}
          </Text>
          {this.renderButton(isGot)}
        </TouchableOpacity>
      </View>
    );
  }

  /**
   * Draws the label only. The touchable around the whole row catches the tap, so the title works
   * as well as the button.
   */
  private renderButton(isGot: boolean) {
    return (
      <View style={[styles.button, isGot && styles.got]}>
        <Text style={[styles.buttonText, isGot && styles.gotText]}>
          {isGot ? '已领取' : '领取日签'}
        </Text>
      </View>
    );
  }

  private onNaviList = () => {
    GA.event('EVENT_CLICK_HOME_SIGNIN_ALL');
    this.naviTo('DayCardList');
  };

  /**
   * A visitor is turned back before anything is remembered; otherwise the card would be marked as
   * taken without having been opened.
   */
  private onGet({ id }: DayCard) {
    if (LoginState.getVisitorState()) {
      this.showLogin();
      return;
    }
    // A plain field tells React nothing of its change, so _refresh has to follow the assignment
    // for the new label to be drawn.
    this.localGot = id;
    this._refresh();
    this.naviTo('DayDetail', { id });
  }
}

const styles = StyleSheet.create({
  card: { marginTop: 16, padding: 16, boxShadow: '0 2px 10px rgba(40,37,37,0.05)' },
  body: { flexDirection: 'row', alignItems: 'center', marginTop: 12 },
  title: {
    flex: 1,
    marginRight: 16,
    fontSize: Variable.font14,
    lineHeight: 21,
    color: Variable.dark_grey,
  },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 68,
    height: 26,
    borderRadius: 13,
    backgroundColor: Colour.brandTint,
  },
  got: {
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Variable.pinkish_grey,
    backgroundColor: Variable.white,
  },
  buttonText: { fontSize: Variable.font12, color: Variable.light_oragge },
  gotText: { color: Variable.pinkish_grey },
});
