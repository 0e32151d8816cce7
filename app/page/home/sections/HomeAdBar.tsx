/*
 * Shows the first entry of the feed's ad_bar as a picture across the page and opens its `action`
 * address in the Browser page on a tap. The web token is read at the tap and not while drawing, so
 * a login in between counts.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { pageWithWebToken } from '@/core/schemeLink';
import { LoginToken } from '@/core/stores/LoginToken';
import { Variable } from '@/design/Variable';

import type { SectionProps } from './SectionProps';

/** One wide picture that leads to a web page. */
export class HomeAdBar extends Area<SectionProps> {
  override renderArea() {
    // Further entries are ignored. A missing list and an empty one both leave `ad` undefined.
    const [ad] = this.props.feed.ad_bar ?? [];
    if (!ad) return null;
    return (
      <TouchableOpacity
        style={styles.bar}
        activeOpacity={0.8}
        accessibilityRole="button"
        accessibilityLabel="活动图片"
        onPress={() =>
          this.naviTo('Browser', { url: pageWithWebToken(ad.action, LoginToken.getWebUS()) })
        }
      >
        <CacheImage source={{ uri: ad.url }} style={styles.picture} />
      </TouchableOpacity>
    );
  }
}

/**
 * On a page 375 wide this gives 351, and the picture below becomes 60 high.
 */
const width = Variable.wWdith - 24;

const styles = StyleSheet.create({
  bar: { width, marginTop: 12, marginLeft: 12 },
  picture: { width, height: (width * 60) / 351, borderRadius: 12 },
});
