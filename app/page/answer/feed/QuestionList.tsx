import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Variable } from '@/design/Variable';

import type { QaFeedPage, QaListEntry } from '../records';
import { questionID } from '../rules';
import { Item } from './Item';

/** Questions with a banner among them. */
export class QuestionList<Props extends object = object> extends PagedList<QaListEntry, Props> {
  /** The banner comes with every page anew. */
  private get banner() {
    return (this.owner.data as QaFeedPage | undefined)?.op?.[0];
  }

  protected openBanner(action: string): void {
    this.naviByScheme(action);
  }

  override selfProps() {
    return {
      ...super.selfProps(),
      keyExtractor: (entry: QaListEntry) => String(questionID(entry)),
    };
  }

  override extraData() {
    return this.banner?.url;
  }

  override renderSeparator() {
    return null;
  }

  override renderRow({ item, index }: ListRow<QaListEntry>) {
    const { banner } = this;
    return (
      <View>
        {index === 3 && banner && (
          <TouchableOpacity
            activeOpacity={0.8}
            accessibilityRole="button"
            accessibilityLabel="活动"
            onPress={() => this.openBanner(banner.action)}
          >
            <CacheImage source={{ uri: banner.url }} style={styles.banner} />
          </TouchableOpacity>
        )}
        <Item parent={this} data={item} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  banner: {
    width: Variable.wWdith,
    height: (Variable.wWdith * 108) / 375,
    marginBottom: 10,
  },
});
