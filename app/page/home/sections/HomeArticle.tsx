/*
 * Draws an article as a picture with its title, its number of reads and its date. A tap hands the
 * same entry to naviToDetail, which sends an event and a report to the server before it opens the
 * article in the Browser page.
 */
import dayjs from 'dayjs';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { ArticleEntry } from '../records';

/** An article by its picture, with the way to its page. */
export class HomeArticle extends Area<{ data: ArticleEntry }> {
  /**
   * create_time counts seconds, hence dayjs.unix: a plain dayjs call would take the number for
   * milliseconds and show a day in January 1970. For example, 1790000000 becomes 2026.09.21 in
   * UTC.
   */
  override renderArea() {
    const { data: article } = this.props;
    return (
      <TouchableOpacity
        style={styles.article}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={() => this.naviToDetail(article)}
      >
        <CacheImage source={{ uri: article.thumb }} style={styles.picture} />
        <Text style={styles.name} numberOfLines={2}>
          {article.name}
        </Text>
        <View style={styles.line}>
          <IconFont name="Number" size={12} color={Variable.basalt_grey} />
          <Text style={styles.fact}>{article.stats_learned}个阅读</Text>
          <IconFont name="Time" size={12} color={Variable.basalt_grey} />
          <Text style={styles.fact}>{dayjs.unix(article.create_time).format('YYYY.MM.DD')}</Text>
        </View>
      </TouchableOpacity>
    );
  }

  private naviToDetail({ id, name, content }: ArticleEntry) {
    GA.event('EVENT_CLICK_ARTICLES_ARTICLE', 'article', name);
    // Not awaited, so the article opens without waiting for the server's answer.
    void this.sendReport('/article/stats', { article_id: id });
    // Despite its name, `content` is used as the address of the page and not as the article's
    // text.
    this.naviTo('Browser', { url: content, showShare: true });
  }
}

const styles = StyleSheet.create({
  article: { padding: 15, backgroundColor: Variable.white },
  picture: { width: Variable.wWdith - 30, height: 135, borderRadius: 8 },
  name: {
    marginTop: 12,
    fontSize: Variable.font16,
    lineHeight: 23,
    fontWeight: 'bold',
    color: Variable.black_five,
  },
  line: { flexDirection: 'row', alignItems: 'center', marginTop: 8 },
  fact: {
    marginLeft: 4,
    marginRight: 16,
    fontSize: Variable.font12,
    color: Variable.basalt_grey,
  },
});
