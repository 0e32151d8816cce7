/*
 * Fetches the experts and shows them as rows on a sheet under a banner; a press on a row opens
 * that expert's profile with the id. An absent or empty list gives a plain page with a title bar
 * and a notice instead, so there are two quite different layouts behind renderPage.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Empty } from '@/common/widgets/parts/Empty';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { ExpertPage } from './profile/ExpertPage';
import type { ExpertProfile } from './records';
import { fieldsOf, titleOf } from './rules';

/** All experts who answer questions. */
export class ExpertList extends ExpertPage<object, { list?: ExpertProfile[] }> {
  override loadRemoteData() {
    return { req: this.query<{ list?: ExpertProfile[] }>('/expert/v1/experts'), need: true };
  }

  override renderPage() {
    const { list } = this.data;
    // A missing list and one of length 0 both fall through to the notice. renderRow can be passed
    // bare to map because it is an arrow field and keeps its `this`; the place and the list that
    // map adds are ignored.
    if (list?.length)
      return this.renderSheet(Images.pic_expert_listbanner, 598 / 750, list.map(this.renderRow));
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <PlainTitleBar title="Venlora" />
        <Empty desc="专家正在赶来的路上" />
      </View>
    );
  }

  /**
   * The fields can arrive with commas inside one entry, so they are joined first and the commas
   * replaced afterwards: ['a,b', 'c'] becomes 'a,b、c' and then 'a、b、c'. The id serves both as the
   * row's key and as the parameter of the profile screen.
   */
  private renderRow = (expert: ExpertProfile) => {
    const { id, avatar2, desc_l, expertise } = expert;
    return (
      <TouchableOpacity
        key={id}
        style={styles.row}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={() => this.naviTo('ExpertIntro', { id })}
      >
        <CacheImage source={{ uri: avatar2 }} style={styles.portrait} />
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={1}>
            {titleOf(expert)}
          </Text>
          {desc_l?.slice(0, 2).map((line) => (
            <Text key={line} style={styles.line} numberOfLines={1}>
              {`· ${line}`}
            </Text>
          ))}
          <Text style={styles.fields} numberOfLines={2}>
            {`擅长领域：${fieldsOf(expertise).join('、').replaceAll(',', '、')}`}
          </Text>
        </View>
      </TouchableOpacity>
    );
  };
}

/**
 * A row with all its texts is taller than the portrait: 28 for the name, 40 for two lines and 40
 * for the fields make 108 against 100. Centring keeps the portrait in the middle then.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 16,
    paddingVertical: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Variable.light_grey,
  },
  portrait: { width: 75, height: 100, borderRadius: 8, overflow: 'hidden' },
  texts: { flex: 1, marginLeft: 14 },
  name: {
    marginBottom: 4,
    fontSize: Variable.font17,
    lineHeight: 24,
    fontWeight: '600',
    color: Variable.black_five,
  },
  line: { fontSize: Variable.font13, lineHeight: 20, color: Variable.dark_grey },
  fields: { marginTop: 4, fontSize: Variable.font12, lineHeight: 18, color: Variable.basalt_grey },
});
