/*
 * Shows a collection under its cover, with an order drop-down above the courses. The page holds
 * the chosen order and makes the request; the list draws everything else and reads cover, orders
 * and parameters from the page through `owner`. A chosen order travels back the same way, to
 * `onSelectSort` and on to `choose`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View } from 'react-native';

import type { CourseEntry } from '@/common/util/courseEntry';
import { CourseWeek } from '@/common/widgets/lists/CourseWeek';
import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Page } from '@/core/Page';
import { BackButton } from '@/core/views/BackButton';
import { Variable } from '@/design/Variable';

import type { FilterOption, RepertoireDetail } from './listRecords';
import { ChosenCourses } from './lists/ChosenCourses';
import { MoreToCome } from './lists/MoreToCome';
import { CourseWish } from './sections/CourseWish';
import { OrderDropDown } from './sections/OrderDropDown';

type Params = { title?: string; repertoireID: number | string };

/** Its courses are for parents of children of any age. */
const WEEKLY_LESSONS = '每周讲堂';

/** A collection: courses that belong together, under a cover. */
export class Repertoire extends ChosenCourses<
  { sort: string; sortID: number },
  RepertoireDetail,
  Params
> {
  static override navigationOptions = Page.NoneNaviHeaderHasTabBar();

  /**
   * The request cannot name a collection without this id. The title is left out because the cover
   * can do without it.
   */
  protected override neededParams = ['repertoireID'];

  protected override firstChoice() {
    // The order to start with has an id but no name, so the drop-down falls back to the name of
    // the last order in the reply. Name and rows agree as long as that last order is the one with
    // id 3.
    return { sort: '', sortID: 3 };
  }

  /**
   * Asks for the current choice unless another is given. The id of the order goes out as `sort`,
   * not its name.
   */
  protected override askCourses({ sortID } = this.dropDownParams) {
    const params = { id: this.param.repertoireID, sort: sortID };
    return this.query<RepertoireDetail>('/repertoire/detail', params);
  }

  override rowsOf(reply: RepertoireDetail | undefined) {
    return reply?.courses;
  }

  /**
   * Public because `ListenList` hands it to the drop-down, and an arrow field so that it keeps
   * `this` there.
   */
  onSelectSort = ({ id, name }: FilterOption): void => this.choose({ sort: name, sortID: id });

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <ListenList parent={this} isHideToast />
      </View>
    );
  }
}

class ListenList extends PagedList<CourseEntry, { parent: Repertoire }> {
  override renderSeparator() {
    return null;
  }

  override renderHeader() {
    // Without a reply both are undefined, and the cover keeps its height but has no picture or
    // description. The title comes from the page parameters and does not depend on the reply.
    // Inside the cover, later siblings are drawn over earlier ones: the picture has to come first
    // and the back button after the shade.
    const { thumb, desc } = this.owner.data?.repertoire ?? {};
    return (
      <>
        <View style={styles.cover}>
          <CacheImage source={{ uri: thumb }} style={StyleSheet.absoluteFill} />
          <LinearGradient colors={['transparent', 'rgba(0,0,0,0.6)']} style={styles.texts}>
            <Text style={styles.title} numberOfLines={1}>
              {this.owner.param.title}
            </Text>
            <Text style={styles.desc} numberOfLines={3}>
              {desc}
            </Text>
          </LinearGradient>
          <LinearGradient colors={['rgba(0,0,0,0.3)', 'transparent']} style={styles.shade} />
          <BackButton style={styles.back} />
        </View>
        {this.renderFeedBack()}
      </>
    );
  }

  private renderFeedBack() {
    const orders = this.owner.data?.sort ?? [];
    // An empty `sort` falls through to the last order; with no orders at all, `at(-1)` gives
    // undefined and the drop-down has no name.
    const { sort, sortID } = this.owner.dropDownParams;
    return (
      <View style={styles.row}>
        <OrderDropDown
          data={orders}
          name={sort || orders.at(-1)?.name}
          chosenID={sortID}
          onSelect={this.owner.onSelectSort}
        />
        <CourseWish />
      </View>
    );
  }

  override renderRow({ item }: ListRow<CourseEntry>) {
    // The ages are hidden only if the title passed to the page is exactly this text. The
    // collection's id plays no part, so any other spelling of the title shows the ages again.
    const isHideAge = this.owner.param.title === WEEKLY_LESSONS;
    return <CourseWeek parent={this} data={item} isHideAge={isHideAge} />;
  }

  protected override renderEnd() {
    // The closing note stands only below actual rows, while the inherited end is kept in both
    // cases. The ternary matters: `length && ...` would yield the number 0 for an empty list,
    // which React Native does not accept outside a `Text`.
    return (
      <>
        {this.getData()?.length ? <MoreToCome /> : null}
        {super.renderEnd()}
      </>
    );
  }
}

/**
 * The texts are anchored to the bottom of the cover, so a longer description pushes the title up
 * instead of growing out of the picture. The shade reaches 50 below `barHeight`, where the back
 * button starts: with a bar of 24 it ends at 74 of the 210.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_new },
  cover: { height: 210 },
  back: { position: 'absolute', top: Variable.barHeight },
  /** Under the back arrow, whatever the picture. */
  shade: { position: 'absolute', left: 0, right: 0, top: 0, height: Variable.barHeight + 50 },
  texts: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: 40,
    paddingHorizontal: 16,
    paddingBottom: 14,
  },
  title: { fontSize: Variable.font24, fontWeight: 'bold', color: Variable.white },
  desc: {
    marginTop: 4,
    fontSize: Variable.font13,
    lineHeight: 19,
    color: Variable.white,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingRight: 16 },
});
