/*
 * Shows one training camp as a card with a cover, a sign-up badge, a title and a subtitle. A tap
 * opens the camp's page in a mini app, except for visitors, who are asked to log in first. The
 * badge takes its wording and colours from a table keyed by the tag the record carries.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { LoginState } from '@/core/stores/LoginState';
import { Variable } from '@/design/Variable';

import type { CampRecord } from './records';

type Props = { data: CampRecord; isLast?: boolean };

/** How a camp stands with its sign-up. Any other text is shown as it comes. */
const STATES: Record<string, { text: string; box: string; color: string } | undefined> = {
  已报名: { text: '已报名', box: Variable.approx_grey, color: Variable.grey },
  报名中: { text: '火热报名', box: Variable.pale_red, color: Variable.white_two },
  报名结束: { text: '报名已结束', box: Variable.grey, color: Variable.white_four },
};

export class CampCard extends Area<Props> {
  protected onPress = () => {
    const { id, title } = this.props.data;
    // Visitors stop here, so their taps are neither counted nor lead to the mini app. After
    // logging in they have to tap again, as nothing remembers the camp.
    if (LoginState.getVisitorState()) {
      this.showLogin();
      return;
    }
    GA.event('EVENT_CLICK_CAMPS_CAMP', 'camp', title);
    // The id travels in the query: camp 7 gives "pages/camp/campDetail/campDetail?id=7&s=1".
    const path = `pages/camp/campDetail/campDetail?id=${id}&s=1`;
    this.naviTo('MiniApp', { type: 'mini_app', path });
  };

  override renderArea() {
    // The last card gets 18 of extra room below, so the caller has to say which one it is.
    const { data, isLast } = this.props;
    return (
      <TouchableOpacity
        activeOpacity={0.8}
        accessibilityRole="button"
        style={[styles.card, isLast && styles.last]}
        onPress={this.onPress}
      >
        <View>
          <CacheImage source={{ uri: data.thumb }} style={styles.cover} />
          {this.renderState(data.tag)}
        </View>
        <Text style={styles.title} numberOfLines={1}>
          {data.title}
        </Text>
        <Text style={styles.subtitle} numberOfLines={1}>
          {data.title_sub}
        </Text>
      </TouchableOpacity>
    );
  }

  private renderState(tag = '') {
    // "报名中" is found and reads "火热报名". A tag that is not in the table, such as "即将开始", keeps its
    // own text in the colours of "报名中"; the text must follow the spread, or the table's wording
    // would replace it.
    const { text, box, color } = STATES[tag] ?? { ...STATES.报名中!, text: tag };
    return (
      <View style={[styles.state, { backgroundColor: box }]}>
        <Text style={[styles.stateText, { color }]}>{text}</Text>
      </View>
    );
  }
}

/**
 * The badge is placed absolutely within the View that wraps the cover, so it sits over the
 * picture's lower right corner and grows from 70 with longer text.
 */
const styles = StyleSheet.create({
  card: { marginTop: 15, marginHorizontal: 15 },
  last: { marginBottom: 18 },
  cover: { height: 140, borderRadius: 5, backgroundColor: Variable.white_two },
  state: {
    position: 'absolute',
    right: 15,
    bottom: 15,
    minWidth: 70,
    height: 20,
    paddingHorizontal: 7,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
  },
  stateText: { fontSize: Variable.font13, lineHeight: 18, fontWeight: '600' },
  title: {
    marginVertical: 10,
    fontSize: Variable.font13,
    fontWeight: '500',
    color: Variable.black_two,
  },
  subtitle: { fontSize: Variable.font12, color: Variable.grey },
});
