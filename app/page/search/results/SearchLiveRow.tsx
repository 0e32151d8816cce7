/*
 * Fits the `LiveItem` row to the search results purely by overriding its settings and methods:
 * every lecture may be reserved, playback leads to the detail page, and the facts are lecturer and
 * starting time.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Variable } from '@/design/Variable';
import { LiveItem } from '@/page/live/LiveItem';

/**
 * Leaves 32 of the width free. With `Variable.wWdith` at 375 the poster is 343 by 161, and other
 * widths keep that ratio.
 */
const width = Variable.wWdith - 32;

/** A lecture that was found. Who may have a place is for the service to say. */
export class SearchLiveRow extends LiveItem {
  protected override source = undefined;
  protected override posterSize = { width, height: (width * 161) / 343 };
  protected override letsVisitorsWatch = true;

  protected override mayReserve() {
    return true;
  }

  protected override openPlayback() {
    this.naviTo('LiveDetailHome', { liveID: this.props.data.id });
  }

  protected override renderFacts() {
    const { ahchor_name, time_start } = this.props.data;
    return (
      <View style={styles.facts}>
        <Text style={styles.lecturer} numberOfLines={1}>
          主讲人：{ahchor_name}
        </Text>
        <Text style={styles.time}>直播时间：{time_start}</Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  facts: { flex: 1, marginRight: 10, gap: 4 },
  lecturer: { fontSize: Variable.font13, color: Variable.dark_grey },
  time: { fontSize: Variable.font12, color: Variable.basalt_grey },
});
