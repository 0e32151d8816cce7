/*
 * Lists the user's records of the weekly question service and opens a record as a web page.
 * QuestionHome loads them in pages of 15, the size set in QaListPage, and QaRecordList draws a
 * card for each. A tap builds an address from the record's id and the web token and hands it to
 * the Browser page.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { plainText } from '@/common/util/plainText';
import { Hr } from '@/common/widgets/forms/Hr';
import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { Empty } from '@/common/widgets/parts/Empty';
import { H5_HOST } from '@/core/AppConfig';
import { Area } from '@/core/Area';
import { Page } from '@/core/Page';
import { LoginToken } from '@/core/stores/LoginToken';
import { Variable } from '@/design/Variable';

import { mineStyles } from './feed/mineStyles';
import { QaListPage } from './QaListPage';
import type { QaServiceRecord } from './records';

/** What the user has asked in the camp's weekly service. */
export class QuestionHome extends QaListPage<QaServiceRecord> {
  static override navigationOptions = Page.SubNaviHeader('我的答疑');

  /**
   * QaListPage registers the page for reloads under this name and QuestionAnswerNavi triggers it
   * by the same one, so the two must change together.
   */
  protected readonly tab = 'QuestionHome';

  override askPage(page: number, per: number) {
    return this.query<{ list?: QaServiceRecord[] }>('/column/v1/userQaList', { page, per });
  }

  override renderPage() {
    // The list is mounted only when there are rows; an empty or missing dataList gets the notice.
    return this.dataList?.length ? <QaRecordList parent={this} /> : <Empty desc="暂无答疑记录" />;
  }
}

class QaRecordList extends PagedList<QaServiceRecord> {
  override selfProps() {
    return { ...super.selfProps(), style: { backgroundColor: Variable.background_new } };
  }

  override renderSeparator() {
    // The cards keep their distance through marginTop in styles.card, so nothing is drawn between
    // them.
    return null;
  }

  override renderRow({ item }: ListRow<QaServiceRecord>) {
    return <QaRecordRow parent={this} data={item} />;
  }
}

class QaRecordRow extends Area<{ data: QaServiceRecord }> {
  private onPress = () => {
    const { id } = this.props.data;
    // Read at the time of the tap, so the address carries the token held then. Encoding keeps
    // characters such as & in it from being read as the start of another parameter.
    const token = encodeURIComponent(LoginToken.getWebUS());
    this.naviTo('Browser', {
      url: `${H5_HOST}/#/week/qa/user/index?id=${id}&u=${token}&from=1`,
    });
  };

  override renderArea() {
    // fq_desc may be missing; plainText() then gets an empty string and the card shows no
    // description.
    const { fq_time, qa_name, fq_title, fq_desc } = this.props.data;
    return (
      <TouchableOpacity
        style={styles.card}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={this.onPress}
      >
        <View style={styles.head}>
          <Text style={mineStyles.fact}>{fq_time}</Text>
          <Text style={styles.name} numberOfLines={1}>
            {qa_name}
          </Text>
        </View>
        <Hr lineStyle={styles.line} />
        <Text style={[mineStyles.title, styles.title]} numberOfLines={1}>
          {fq_title}
        </Text>
        <Text style={mineStyles.content} numberOfLines={3}>
          {plainText(fq_desc ?? '')}
        </Text>
      </TouchableOpacity>
    );
  }
}

const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    marginHorizontal: 16,
    padding: 14,
    borderRadius: 10,
    backgroundColor: Variable.white,
  },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, marginBottom: 10 },
  name: { flexShrink: 1, fontSize: Variable.font12, color: Variable.light_oragge },
  line: { backgroundColor: Variable.light_grey },
  title: { marginTop: 10 },
});
