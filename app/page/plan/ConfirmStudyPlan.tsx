/*
 * Gives the user a last look at the chosen modules and then sends them as the study plan. The
 * modules come in through selectItem, and tapping a name opens its introduction in PlanModal.
 * onSubmit reports first, then saves the ids. After a first plan the page resets to the yearly
 * plan; after a later change it notifies listeners and goes back two screens.
 */
import { createRef } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Event } from '@/core/Event';
import { Page } from '@/core/Page';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { PlanModal } from './popups/PlanModal';
import type { PlanModule } from './records';
import { reportPlan } from './reportPlan';

/**
 * The order of selectItem matters: it is the order in which the ids are sent.
 */
type Param = {
  /** In the chosen order. */
  selectItem: PlanModule[];
  /** The first plan: it is shown afterwards. */
  makeFirst?: boolean;
};

const COMPULSORY = 1;

/** Shows the chosen modules once more before they become the plan. */
export class ConfirmStudyPlan extends Page<Param> {
  static override navigationOptions = Page.SubNaviHeader('确认学习计划');

  private introduction = createRef<PlanModal>();

  /**
   * An empty list counts as lacking too, so that a plan without modules can't be submitted from
   * here.
   */
  protected override lacksParams() {
    const { selectItem } = this.param;
    return !Array.isArray(selectItem) || !selectItem.length;
  }

  private onSubmit = async () => {
    const { selectItem, makeFirst } = this.param;
    // Awaited before the plan is saved; the result is kept because it decides below whether the
    // success message is shown.
    const isKnown = await reportPlan();
    // Modules with the ids 7, 3 and 12, chosen in that order, are sent as "7,3,12".
    const modules = selectItem.map(({ id }) => id).join(',');
    const { result } = await this.submit('/accompany/add', { modules });
    // On an error or a missing result the page stays open with the selection intact, so the user
    // can submit again.
    if (result?.error !== 0) return;
    if (!isKnown) this.showMsg('制定成功');
    // The first plan has its own way out: the navigation is reset to the plan with the success
    // tag, and the two events below are not triggered.
    if (makeFirst) {
      if (this.isOnTop()) this.naviAndResetTo1('AllYearStudyPlan', { tag: 'success' });
      return;
    }
    // The events go out even if the user has left this page meanwhile; just the step back depends
    // on isOnTop, since it would otherwise close screens the user has opened since.
    Event.trigger(Event.STUDYPLAN, new Date());
    Event.trigger(Event.SUCCESSPLAN);
    if (this.isOnTop()) this.naviBack(2);
  };

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <ScrollView contentContainerStyle={styles.content}>
          <Text style={styles.title}>请确认您的学习计划</Text>
          <View style={styles.modules}>{this.param.selectItem.map(this.renderModule)}</View>
        </ScrollView>
        <View style={styles.foot}>
          <Text style={styles.tip}>一旦提交，至少一个模块更新完毕后，才能调整顺序</Text>
          <View style={styles.buttons}>
            <Button
              outlined
              text="返回修改"
              style={styles.button}
              onPress={() => this.naviBack()}
            />
            <Button text="确定提交" style={styles.button} onPress={this.onSubmit} />
          </View>
        </View>
        <PlanModal ref={this.introduction} parent={this} />
      </View>
    );
  }

  /**
   * An arrow function, because renderPage passes it to map without a receiver and it needs this
   * for the introduction. The number in the circle is the module's own hit_sort, not its index in
   * the list.
   */
  private renderModule = (module: PlanModule) => (
    <View key={module.id} style={styles.module}>
      {module.mark === COMPULSORY && <Text style={styles.mark}>必修</Text>}
      <Text style={styles.place}>{module.hit_sort}</Text>
      <TouchableOpacity
        style={styles.line}
        accessibilityRole="button"
        onPress={() => this.introduction.current?.show(module)}
      >
        <Text style={styles.name} numberOfLines={1}>
          {module.name}
        </Text>
        <IconFont name="RightArrow" size={11} color={Variable.warm_grey} />
      </TouchableOpacity>
      <Text style={styles.weeks}>{`预计学习${module.num_week}周`}</Text>
    </View>
  );
}

/**
 * Two modules fit in a row: 44 is the padding of 16 on both sides plus the gap of 12. A 375-point
 * screen gives each 165.5 points. Changing the padding or gap means changing 44 as well.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  content: { padding: 16, paddingBottom: 40 },
  title: {
    marginVertical: 14,
    fontSize: Variable.font18,
    fontWeight: 'bold',
    color: Variable.black_three,
  },
  modules: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  module: {
    width: (Variable.wWdith - 44) / 2,
    alignItems: 'center',
    padding: 16,
    gap: 8,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: '#FFF7F1',
  },
  mark: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 8,
    lineHeight: 20,
    borderBottomRightRadius: 10,
    overflow: 'hidden',
    fontSize: Variable.font11,
    color: Variable.white,
    backgroundColor: Variable.light_oragge,
  },
  place: {
    width: 28,
    height: 28,
    lineHeight: 28,
    textAlign: 'center',
    borderRadius: 14,
    overflow: 'hidden',
    fontSize: Variable.font15,
    color: Variable.white,
    backgroundColor: Variable.light_oragge,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: {
    flexShrink: 1,
    fontSize: Variable.font15,
    fontWeight: 'bold',
    color: Variable.black_three,
  },
  weeks: { fontSize: Variable.font12, color: Variable.warm_grey },
  foot: { padding: 16, gap: 12 },
  tip: { textAlign: 'center', fontSize: Variable.font12, color: Variable.dark_grey },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
