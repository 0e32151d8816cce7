/*
 * Shows an episode's name, number, length, views and description, with a heart that marks it as a
 * favourite. The state of the heart lives in collect_status of the data passed in: isFavorite
 * reads it, and the Toggle's show writes it. A tap goes through onFavorite, which lets only
 * logged-in users reach the Toggle.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Format, numberToChinese } from '@/common/util/Format';
import { Toggle } from '@/common/util/Toggle';
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { ColumnDetailData } from './records';

type Props = {
  data: ColumnDetailData;
  /** As the page was opened with it: a text when that was by a link. */
  columnID: number | string;
};

/** What an episode is about, and its heart. */
export class ColumnOverview extends Area<Props> {
  /**
   * Any status but -1 counts as a favourite, so 0 would fill the heart just as 1 does.
   */
  private get isFavorite() {
    return this.props.data.collect_status !== -1;
  }

  /**
   * A visitor gets the login and nothing is sent; the tap is not remembered for afterwards.
   */
  private onFavorite = () => {
    if (LoginState.getVisitorState()) this.showLogin();
    else void this.favorite.turn(!this.isFavorite);
  };

  private favorite = new Toggle({
    owner: this,
    // A tap on an empty heart wants true and sends -1; a tap on a filled one wants false and sends
    // 1.
    send: (isWanted) =>
      this.queryOnce('/collect/done', {
        target_id: this.props.data.column.id,
        type: 2,
        status: isWanted ? -1 : 1, // what it was before the tap
      }),
    show: (isFavorite) => {
      // This changes the object from the props itself, so other holders of the same data see the
      // new status too.
      this.props.data.collect_status = isFavorite ? 1 : -1;
      this.showMsg(isFavorite ? '收藏成功，在「我」-「收藏与关心」 中可查看' : '已取消收藏');
    },
  });

  override renderArea() {
    // The number shown comes from columnID, which may be a text, while the favourite request uses
    // the id in the loaded data.
    const { data, columnID } = this.props;
    const { name, duration, view_num, desc } = data.column;
    return (
      <View style={styles.block}>
        <View style={styles.line}>
          <Text style={styles.name}>{name}</Text>
          <TouchableOpacity
            hitSlop={50}
            accessibilityRole="button"
            accessibilityLabel={this.isFavorite ? '取消收藏' : '收藏'}
            onPress={this.onFavorite}
          >
            <IconFont
              name={this.isFavorite ? 'Favorited' : 'Favorite'}
              size={22}
              color={this.isFavorite ? Variable.pale_red : Variable.black_two}
            />
          </TouchableOpacity>
        </View>
        <Text style={styles.facts}>
          {[
            `第${numberToChinese(columnID)}集`,
            `总时长 ${Format.formatTime(duration)}`,
            `${view_num}次观看`,
          ].join(' · ')}
        </Text>
        <Text style={styles.desc}>{desc}</Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  block: { padding: 16, backgroundColor: Variable.white },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: {
    flex: 1,
    marginRight: 16,
    fontSize: Variable.font20,
    lineHeight: 28,
    fontWeight: '500',
    color: Variable.black_five,
  },
  facts: { marginTop: 8, fontSize: Variable.font14, color: Variable.basalt_grey },
  desc: { marginTop: 12, fontSize: Variable.font15, lineHeight: 26, color: Variable.black_five },
});
