/*
 * Loads one profile and draws the parent's card and the list of children from it. Pressing the
 * parent, a child or the add button leads to the editing screens. The page also serves as `parent`
 * to `ChildrenHome`, offering `onPressEditChild` and `drop`, so the children are changed here, in
 * `data`, and not in the list. Pulling down loads the profile again.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { PullRefreshScrollView } from '@/common/widgets/lists/PullRefreshScrollView';
import { Avatar } from '@/common/widgets/media/Avatar';
import { Page } from '@/core/Page';
import type { Params } from '@/core/types';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { ChildInfo, PersonalProfile } from './records';
import { cardStyles } from './sections/cardStyles';
import { ChildrenHome } from './sections/ChildrenHome';

/** The parent and the children, as they told about themselves. */
export class PersonalAndChildInfo extends Page<Params, PersonalProfile> {
  static override navigationOptions = Page.SubNaviHeader('个人主页');

  override loadRemoteData() {
    return { req: this.query<PersonalProfile>('/personal/profile'), need: true };
  }

  protected override didMount() {
    this.noticePageRefresh('PersonalHome');
  }

  private openParent = () => this.naviTo('PersonalInfoIndex');
  /**
   * Adding uses the same screen as editing, with an empty object where editing passes the child
   * itself.
   */
  private addChild = () => this.naviTo('PersonalChildInfo', { child: {} });
  onPressEditChild = (child: ChildInfo) => this.naviTo('PersonalChildInfo', { child });

  /** Takes out a child that is deleted. */
  drop(child: ChildInfo): void {
    // Compares by identity, so the caller must pass the very object from `data.children`. A copy
    // with equal fields removes nothing, and neither does an object from before a reload, since a
    // new reply brings new objects. A missing list stays missing.
    this.data.children = this.data.children?.filter((one) => one !== child);
    // The line above assigns into `data`, which React doesn't notice by itself.
    this._refresh();
    this.renewScreen();
  }

  override renderPage() {
    // `data` may still be missing when this first runs; the empty object lets the line below fall
    // through to a blank page instead of throwing.
    const { myself, children, report_tip } = this.data ?? {};
    if (!myself) return <View style={styles.page} />;
    // The pull's `done` is handed on to `refreshNoLoading`, so the reload decides when the pull is
    // over. The banner's flag goes through `Boolean` because a bare 0 would be rendered as text
    // outside a `Text`.
    return (
      <PullRefreshScrollView
        style={styles.page}
        onRefresh={(done) => this.refreshNoLoading({}, done)}
      >
        {Boolean(report_tip) && (
          <View style={styles.banner}>
            <IconFont name="ExpertMsg" size={16} color={Variable.light_oragge} />
            <Text style={styles.bannerText}>完善信息，让我们更好的为您提供学习服务</Text>
          </View>
        )}
        <View style={styles.content}>
          <Text style={styles.title}>我的信息</Text>
          <TouchableOpacity
            style={[cardStyles.person, styles.parent]}
            accessibilityRole="button"
            accessibilityLabel="编辑我的信息"
            onPress={this.openParent}
          >
            <Avatar uri={myself.avatar} style={cardStyles.avatar} />
            <Text style={[cardStyles.name, styles.name]} numberOfLines={1}>
              {myself.name}
            </Text>
            <IconFont name="Edit" size={20} color={Variable.basalt_grey} />
          </TouchableOpacity>
          <View style={styles.heading}>
            <Text style={styles.title}>我的孩子</Text>
            <TouchableOpacity
              style={styles.add}
              hitSlop={10}
              accessibilityRole="button"
              onPress={this.addChild}
            >
              <Text style={styles.addText}>添加孩子</Text>
            </TouchableOpacity>
          </View>
          <ChildrenHome parent={this} list={children ?? []} />
        </View>
      </PullRefreshScrollView>
    );
  }
}

/**
 * `flex: 1` on the name takes the width left between avatar and pencil. Together with
 * `numberOfLines={1}` it cuts a long name short instead of pushing the pencil out of the card. The
 * row's remaining looks come from `cardStyles`, which isn't private to this screen.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 10,
    paddingHorizontal: 20,
    backgroundColor: '#FFF3D0',
  },
  bannerText: { flex: 1, fontSize: Variable.font13, color: Variable.light_oragge },
  content: { paddingHorizontal: 20, paddingTop: 20, paddingBottom: 32 },
  title: { fontSize: Variable.font18, fontWeight: '600', color: Variable.black_five },
  parent: { marginTop: 12 },
  name: { flex: 1 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 28,
  },
  add: {
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: Variable.light_oragge,
  },
  addText: { fontSize: Variable.font13, color: Variable.light_oragge },
});
