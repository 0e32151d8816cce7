/*
 * Presents the year's study plan as a column of tall pictures, with a button that stays below the
 * scrolling part. `isVip` from the route chooses the set of pictures and also where the button
 * leads. Members go on to their plan, visitors are asked to log in, and other users see
 * `PermissionModal`.
 */
import { createRef } from 'react';
import { Image, ScrollView, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { Button } from '@/common/widgets/parts/Button';
import { Page } from '@/core/Page';
import { LoginState } from '@/core/stores/LoginState';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import { Images } from '@/res/images';

import { PermissionModal } from './popups/PermissionModal';

/**
 * The flag is tested for truth, not compared with `true`, both for the pictures and for the
 * button.
 */
type Param = {
  /** Any text of a link counts. */
  isVip?: boolean | string;
};

/**
 * The heights are given for a width of 375 and scaled to the screen so that the pictures keep
 * their proportions. On a screen 750 wide, 1033 becomes 1033 × 750 / 375 = 2066. The sum is done
 * once, when the module loads.
 */
const picture = (source: ImageSourcePropType, height: number) => ({
  source,
  height: (Variable.wWdith * height) / 375,
});

/**
 * The slices are stacked from top to bottom without gaps, so their order here is the order on the
 * page. A new picture needs its height at a width of 375.
 */
const MEMBERS = [
  picture(Images.pic_plan_vip_01, 1033),
  picture(Images.pic_plan_vip_02, 950),
  picture(Images.pic_plan_vip_03, 621),
  picture(Images.pic_plan_vip_04, 671),
  picture(Images.pic_plan_vip_05, 835),
];
const OTHERS = [
  picture(Images.pic_plan_newuser_01, 704),
  picture(Images.pic_plan_newuser_02, 330),
  picture(Images.pic_plan_newuser_03, 742),
  picture(Images.pic_plan_newuser_04, 469),
  picture(Images.pic_plan_newuser_05, 621),
  picture(Images.pic_plan_newuser_06, 671),
  picture(Images.pic_plan_newuser_07, 841),
];

/** What the year's study plan is. */
export class StudyPlanHomeVip extends Page<Param> {
  static override navigationOptions = Page.NoneNaviHeader();

  /**
   * Empty until the popup is mounted, hence the optional call in `onMake`.
   */
  private permission = createRef<PermissionModal>();

  /**
   * Three outcomes: a visitor without the flag gets the login and nothing else; a logged-in user
   * without it gets the popup; with the flag the plan opens, and the visitor state isn't asked.
   */
  private onMake = () => {
    const { isVip } = this.param;
    if (!isVip && LoginState.getVisitorState()) {
      this.showLogin();
      return;
    }
    // Comes after the login branch, so a press that merely leads to the login isn't counted as a
    // click.
    Analytics.track('click_make_plan', {
      make_page_source_location: '陪学业务说明页-制定我的学习计划',
    });
    if (isVip) this.naviTo('AccompanyingStudyPlan');
    else this.permission.current?.show();
  };

  override renderPage() {
    Analytics.track('view_plan_instruction', {});
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <PlainTitleBar title="全年陪学计划" />
        <ScrollView showsVerticalScrollIndicator={false}>
          {(this.param.isVip ? MEMBERS : OTHERS).map(({ source, height }, place) => (
            <Image key={place} source={source} style={{ width: Variable.wWdith, height }} />
          ))}
          <View style={styles.end} />
        </ScrollView>
        <View style={[styles.foot, this.isIPhoneX() && styles.notch]}>
          <Button text="制定我的专属学习计划" onPress={this.onMake} />
        </View>
        <PermissionModal ref={this.permission} parent={this} />
      </View>
    );
  }
}

/**
 * On phones with a notch, `notch` overrides the lower half of the foot's vertical padding: 30
 * instead of 8 below the button. `end` closes the column with a coloured strip 54 high.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  end: { height: 54, backgroundColor: '#FCDDC4' },
  foot: { paddingHorizontal: 24, paddingVertical: 8, backgroundColor: Variable.white },
  notch: { paddingBottom: 30 },
});
