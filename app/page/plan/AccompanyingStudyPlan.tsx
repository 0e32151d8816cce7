/*
 * Lists the study modules in two age groups and opens the one that is tapped. One request brings
 * both lists and the membership flag. Members go on to AllYearStudyPlan with the module's id,
 * while others get the permission popup. Showing the page also sends a report through reportPlan.
 */
import { createRef } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Page } from '@/core/Page';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';

import { PermissionModal } from './popups/PermissionModal';
import type { PlanModule, PlanModuleList } from './records';
import { reportPlan } from './reportPlan';

/** The modules of the year's study plan. Members open them. */
export class AccompanyingStudyPlan extends Page<object, PlanModuleList | null> {
  static override navigationOptions = Page.SubNaviHeader('学习计划');

  /**
   * Filled once renderPage has mounted the popup, hence the optional call in open.
   */
  private permission = createRef<PermissionModal>();

  protected override didMount() {
    // Not awaited, so the page goes on without waiting for the report.
    void reportPlan();
  }

  override loadRemoteData() {
    return { req: this.query<PlanModuleList>('/accompany/list') };
  }

  /**
   * The tap is tracked before membership is checked, so taps that end at the popup are counted
   * too. Missing data counts as no membership.
   */
  private open({ id }: PlanModule) {
    Analytics.track('click_module_introduction', {
      the_location_of_the_page_source: '我的学习计划模块内',
    });
    if (this.data?.is_vip) this.naviTo('AllYearStudyPlan', { id });
    else this.permission.current?.show();
  }

  override renderPage() {
    this.statusBarBlackWhite();
    // The data may be null; both lists are then undefined and the page still draws.
    const { module_1, module_2 } = this.data ?? {};
    return (
      <View style={styles.page}>
        <ScrollView contentContainerStyle={styles.content}>
          {this.renderModules('0-6岁·家长学习模块', module_1)}
          {this.renderModules('6+岁 · 家长学习模块', module_2)}
        </ScrollView>
        <PermissionModal ref={this.permission} parent={this} />
      </View>
    );
  }

  /**
   * An absent list becomes an empty one, so the heading appears with nothing beneath it. The
   * module's id is the key, so it must be unique within its group.
   */
  private renderModules(title: string, modules: PlanModule[] = []) {
    return (
      <>
        <Text style={styles.title}>{title}</Text>
        <View style={styles.modules}>
          {modules.map((module) => (
            <TouchableOpacity
              key={module.id}
              style={styles.module}
              activeOpacity={0.8}
              accessibilityRole="button"
              onPress={() => this.open(module)}
            >
              <View style={styles.line}>
                <Text style={styles.name} numberOfLines={1}>
                  {module.name}
                </Text>
                <IconFont name="RightArrow" size={11} color={Variable.warm_grey} />
              </View>
              <Text style={styles.weeks}>{`${module.num_week}周课程`}</Text>
            </TouchableOpacity>
          ))}
        </View>
      </>
    );
  }
}

/**
 * A module's width leaves out 44: the page's padding of 16 on both sides and the gap of 12 between
 * two columns. At a window width of 375 each is 165.5, so two fit in a row before the next wraps.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colour.page },
  content: { padding: 16, paddingBottom: 40 },
  title: {
    marginVertical: 14,
    fontSize: Variable.font17,
    fontWeight: 'bold',
    color: Variable.black_three,
  },
  modules: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  module: {
    width: (Variable.wWdith - 44) / 2,
    padding: 14,
    gap: 8,
    borderWidth: 1,
    borderColor: Colour.line,
    borderRadius: 10,
    backgroundColor: Variable.white,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flex: 1, fontSize: Variable.font15, fontWeight: 'bold', color: Variable.black_three },
  weeks: { fontSize: Variable.font12, color: Variable.warm_grey },
});
