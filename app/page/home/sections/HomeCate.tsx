/*
 * Draws the feed's menu entries side by side, each with an icon and a name, and leads to the place
 * that the entry gives in `redirect`. A tap is tracked first and then followed by scheme, except
 * that the study plan asks a visitor to sign in instead. Each icon is given the first character of
 * its name as a fallback.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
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
    // An empty list passes and draws an empty row. The `sort` numbers serve as keys, so they have
    // to differ between entries.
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
            <CacheImage
              source={{ uri: entry.icon }}
              style={styles.icon}
              hideBackground
              fallback={<MissingIcon name={entry.name} />}
            />
            <Text style={[styles.name, halved(entry.name)]} numberOfLines={2}>
              {entry.name}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
    );
  }

  /**
   * The entry for lectures sends two events, the general one with the button's name and a second
   * one that says from where the lectures were opened.
   */
  private onPressItem({ name, redirect }: HomeMenuEntry) {
    Analytics.track('click_vajra_district', { vajra_district_button_name: name });
    if (redirect === 'LiveHome') {
      Analytics.track('click_the_lecture_button', { live_tab_source_location: '金刚区直播讲座' });
    }
    // The server's word is used as the path unchanged, so a new entry needs no code here as long
    // as the scheme knows its name. AllYearStudyPlan is the one word that is translated.
    if (redirect !== 'AllYearStudyPlan') this.naviByScheme(`orlesk://${redirect}`);
    else if (LoginState.getVisitorState()) this.showLogin();
    else this.naviByScheme('orlesk://AccompanyingStudyPlan'); // a plan belongs to a module: that comes first
  }
}

/**
 * Hidden from screen readers, since the full name stands below the icon as text. An empty name
 * gives an empty string here and no error.
 */
const MissingIcon = ({ name }: { name: string }) => (
  <View style={styles.missing} aria-hidden>
    <Text style={styles.initial}>{name.slice(0, 1)}</Text>
  </View>
);

/** A name too long for one line is broken in its middle. */
const halved = (name: string) =>
  name.length > 5 && { width: Math.ceil(name.length / 2) * Variable.font12 + 2 };

/**
 * `name` sets no width: a name of up to five characters takes what it needs, and a longer one gets
 * its width from `halved`. Seven characters give room for four and 2 to spare, so full-width ones
 * break into four and three.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 16, marginHorizontal: 4 },
  entry: { flex: 1, alignItems: 'center' },
  icon: { width: 38, height: 38 },
  missing: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: '#FFE7D9',
  },
  initial: { fontSize: Variable.font18, fontWeight: '600', color: Variable.light_oragge },
  name: {
    marginTop: 6,
    fontSize: Variable.font12,
    textAlign: 'center',
    color: Variable.black_five,
  },
});
