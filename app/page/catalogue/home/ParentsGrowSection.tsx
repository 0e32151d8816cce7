/*
 * Shows the banner of `home.parents_grow` under a heading, or nothing where the data has none. A
 * press takes a visitor to the login and others to the target of the banner's scheme.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { Variable } from '@/design/Variable';

import { Section, type SectionProps } from './Section';

/** Invites parents to make a profession of it. */
export class ParentsGrowSection extends Area<SectionProps> {
  /**
   * The visitor is asked to log in first, even when the banner has no action. After that, a
   * missing or empty action makes the press do nothing.
   */
  private onPressItem = () => {
    const action = this.props.home.parents_grow?.action;
    if (LoginState.getVisitorState()) this.showLogin();
    else if (action) this.naviByScheme(action);
  };

  override renderArea() {
    const banner = this.props.home.parents_grow;
    if (!banner) return null;
    return (
      <Section title="父母晋升课" subtitle="成为一名专业的家庭教育指导师，让家庭更美满">
        <TouchableOpacity
          style={styles.banner}
          activeOpacity={0.8}
          accessibilityRole="button"
          accessibilityLabel="父母晋升课"
          onPress={this.onPressItem}
        >
          <CacheImage source={{ uri: banner.url }} style={styles.picture} />
        </TouchableOpacity>
      </Section>
    );
  }
}

/**
 * With a screen width of 375 this is 343, which makes the picture 120 high.
 */
const WIDTH = Variable.wWdith - 32;

const styles = StyleSheet.create({
  banner: { marginHorizontal: 16 },
  picture: { width: WIDTH, height: (WIDTH * 120) / 343, borderRadius: 12 },
});
