/*
 * Fills the search page with tappable chips from two sources: the hot words passed in as props and
 * the user's own terms from the `SearchHistory` store. Each tap is first reported to `GA`, then
 * either follows the word's link or hands the text to `onSearch`. The history is read anew on
 * every draw and not held here, so a change to the store needs a refresh to show. Clearing it goes
 * through a question first.
 */
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { SearchHint } from '@/common/widgets/bars/SearchHint';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { SearchHistory } from '@/core/stores/SearchHistory';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { alert } from '@/platform/alert';

import type { HotWord } from '../records';

type Props = { words: HotWord[]; onSearch: (term: string) => void };

/** What others search for, and what the user has searched for. */
export class SearchHotPanel extends Area<Props> {
  /**
   * A hot word with a link opens that link and starts no search; an empty or absent link falls
   * through to a search for the keyword.
   */
  private onPressItem = ({ keyword, link }: HotWord) => {
    GA.event('EVENT_CLICK_SEARCH_HOT', keyword);
    if (link) this.naviByScheme(link);
    else this.props.onSearch(keyword);
  };

  private onPressHistory = (term: string) => {
    GA.event('EVENT_CLICK_SEARCH_RECORD', term);
    this.props.onSearch(term);
  };

  /**
   * The store is emptied before the refresh, because the redraw reads the history again and would
   * otherwise show the old chips.
   */
  private clearHistory = () => {
    SearchHistory.removeAllHistory();
    this._refresh();
  };

  /**
   * With `dismissable: false` the question has to be answered by one of its buttons. Just the
   * second one clears anything.
   */
  private onDeleteHistory = () =>
    alert(
      '是否清空所有历史搜索？',
      '',
      [
        { text: '取消', style: 'cancel' },
        { text: '清空', onPress: this.clearHistory },
      ],
      { dismissable: false },
    );

  override renderArea() {
    const { words } = this.props;
    const history = SearchHistory.getHistory();
    // The hint needs both lists to be empty. With one of them filled, the panel shows that section
    // and leaves out the other with its heading.
    if (!words.length && !history.length)
      return <SearchHint text="课程、专栏、讲座和育儿锦囊，都能在这里找到" />;
    // Chips are keyed by their place, so the same word appearing twice does not give two equal
    // keys. Place 0, the first hot word, alone carries the badge.
    return (
      <ScrollView style={styles.panel} keyboardShouldPersistTaps="handled">
        {words.length > 0 && (
          <>
            <View style={styles.head}>
              <Text style={styles.title}>热门搜索</Text>
            </View>
            <View style={styles.chips}>
              {words.map((word, place) => (
                <View key={place} style={styles.place}>
                  <Chip text={word.keyword} onPress={() => this.onPressItem(word)} />
                  {place === 0 && <Text style={styles.hot}>HOT</Text>}
                </View>
              ))}
            </View>
          </>
        )}
        {history.length > 0 && (
          <>
            <View style={styles.head}>
              <Text style={styles.title}>历史搜索</Text>
              <TouchableOpacity
                hitSlop={12}
                accessibilityRole="button"
                accessibilityLabel="清空历史搜索"
                onPress={this.onDeleteHistory}
              >
                <IconFont name="DeleteHistory" size={18} color={Variable.basalt_grey} />
              </TouchableOpacity>
            </View>
            <View style={styles.chips}>
              {history.map((term, place) => (
                <View key={place} style={styles.place}>
                  <Chip text={term} onPress={() => this.onPressHistory(term)} />
                </View>
              ))}
            </View>
          </>
        )}
      </ScrollView>
    );
  }
}

/**
 * Shared by both sections. The text stays on one line, and `place` limits the chip to the full row
 * width, so a long term is cut short instead of running off the screen.
 */
const Chip = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity
    style={styles.chip}
    activeOpacity={0.7}
    accessibilityRole="button"
    onPress={onPress}
  >
    <Text style={styles.chipText} numberOfLines={1}>
      {text}
    </Text>
  </TouchableOpacity>
);

/**
 * The badge is 14 high and sits at top -7, so half of it rises above the chip. The chip's radius
 * of 16 is half its height of 32, which makes its ends round.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, paddingHorizontal: 16, backgroundColor: Variable.white },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 24,
    marginBottom: 14,
  },
  title: { fontSize: Variable.font16, fontWeight: '600', color: Variable.black_five },
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10, rowGap: 12 },
  place: { maxWidth: '100%' },
  chip: {
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: Variable.background_new,
  },
  chipText: { fontSize: Variable.font13, color: Variable.dark_grey },
  hot: {
    position: 'absolute',
    top: -7,
    right: -4,
    paddingHorizontal: 4,
    borderRadius: 7,
    borderBottomLeftRadius: 0,
    overflow: 'hidden',
    fontSize: 9,
    lineHeight: 14,
    fontWeight: '600',
    color: Variable.white,
    backgroundColor: Colour.alert,
  },
});
