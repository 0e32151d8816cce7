import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/CacheImage';
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';

import type { HomeMenuEntry } from '../records';
import type { SectionProps } from './SectionProps';

/** The ways into the service's larger offers, as the server names them. */
export class HomeCate extends Area<SectionProps> {
  override renderArea() {
    const { menus } = this.props.feed;
    if (!menus) return null;
    return (
      <View style={styles.row}>
        {menus.map((entry) => (
          <TouchableOpacity
            key={entry.sort}
            style={styles.entry}
            activeOpacity={0.7}
            accessibilityRole="button"
            onPress={() => this.onPressItem(entry)}
          >
            <CacheImage source={{ uri: entry.icon }} style={styles.icon} hideBackground />
            <Text style={styles.name}>{entry.name}</Text>
          </TouchableOpacity>
        ))}
      </View>
    );
  }

  private onPressItem({ name, redirect }: HomeMenuEntry) {
    Analytics.track('click_vajra_district', { vajra_district_button_name: name });
    if (redirect === 'LiveHome') {
      Analytics.track('click_the_lecture_button', { live_tab_source_location: '金刚区直播讲座' });
    }
    if (redirect !== 'AllYearStudyPlan') this.naviByScheme(`orlesk://${redirect}`);
    else if (LoginState.getVisitorState()) this.showLogin();
    else this.naviByScheme('orlesk://AccompanyingStudyPlan'); // a plan belongs to a module: that comes first
  }
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: Variable.wWdith - 24,
    marginTop: 16,
    marginHorizontal: 12,
    paddingHorizontal: 14,
  },
  entry: { alignItems: 'center', minWidth: 48 },
  icon: { width: 38, height: 38 },
  name: {
    marginTop: 6,
    fontSize: Variable.font12,
    textAlign: 'center',
    color: Variable.black_five,
  },
});
