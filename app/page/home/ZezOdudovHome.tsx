/*
 * Shows a campaign page whose courses depend on how far the parent has come: a preview by age
 * while the gift is open, the received courses afterwards. The loaded gift is handed down to the
 * footer, the comments and the course items. The page also links the footer and the chooser: the
 * footer opens the chooser through showChooser(), a pick is stored in ageGroup, and the chooser's
 * button goes back through onReceive to the footer, which sends the request. With no courses, only
 * a placeholder and a plain bar are drawn.
 */
import { createRef } from 'react';
import { Image, ImageBackground, ScrollView, StyleSheet, Text, View } from 'react-native';

import { Empty } from '@/common/widgets/parts/Empty';
import { Page } from '@/core/Page';
import { LoginState } from '@/core/stores/LoginState';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { AgeTabs } from './campaign/AgeTabs';
import { CampaignBar } from './campaign/CampaignBar';
import { ZezOdudovSharePopup } from './campaign/CampaignPosters';
import { ChooseGroupMode } from './campaign/ChooseGroupMode';
import { Ages, coursesFor, receivedCourses, Stage, tipLine, windowText } from './campaign/rules';
import { ZezOdudovComments } from './campaign/ZezOdudovComments';
import { ZezOdudovCourseItem } from './campaign/ZezOdudovCourseItem';
import { ZezOdudovFooter } from './campaign/ZezOdudovFooter';
import type { RequiredCourseGift } from './records';

type Param = { id?: number | string };

/** Welcomes new parents with a pack of courses, and awards who has learned them all. */
export class ZezOdudovHome extends Page<Param, RequiredCourseGift | undefined> {
  static override navigationOptions = Page.NoneNaviHeaderHasTabBar();

  /** The tapped tab of the preview; the service proposes one until then. */
  private groupType?: number;
  /** What the parent has picked in the chooser. */
  ageGroup: number | '' = '';
  /**
   * The chooser, the footer and the poster are drawn by renderCampaign() alone, so these refs are
   * empty while there are no courses. That is why the handlers call them with "?.".
   */
  private chooser = createRef<ChooseGroupMode>();
  private footer = createRef<ZezOdudovFooter>();
  private bar = createRef<CampaignBar>();
  private poster = createRef<ZezOdudovSharePopup>();

  override loadRemoteData() {
    const { id } = this.param;
    return { req: this.query<RequiredCourseGift>('/course/v1/required_course', { id }) };
  }

  private onShare = () => this.poster.current?.show();

  /**
   * Changes only the preview. It leaves ageGroup alone, so a tapped tab never counts as the
   * parent's pick.
   */
  private onTab = (group: number) => {
    this.groupType = group;
    this._refresh();
  };

  /**
   * Forgets the former pick first, so that each opening asks anew and the footer refuses to send
   * until an age is chosen.
   */
  showChooser(): void {
    this.ageGroup = '';
    this.chooser.current?.show();
  }

  hideChooser(): void {
    this.chooser.current?.hide();
  }

  /**
   * The chooser reads ageGroup from this page while drawing, so storing the value is not enough:
   * the redraw moves the mark.
   */
  private onPick = (group: number) => {
    this.ageGroup = group;
    this._refresh();
  };

  /**
   * Stage.open makes the footer take its receiving path, with its checks for visitors and for a
   * missing pick. The promise is handed on to the chooser's button.
   */
  private onReceive = () => this.footer.current?.onPress(Stage.open);

  override renderPage() {
    this.statusBarBlackWhite();
    // Undefined until the answer has come. That case and an empty course list end in the same
    // placeholder, and the bar then gets isPlain, which also removes the share button.
    const gift = this.data;
    return (
      <View style={styles.page}>
        {gift?.courses?.length ? this.renderCampaign(gift) : <Empty desc="活动正在准备中" />}
        <CampaignBar
          ref={this.bar}
          parent={this}
          title="新父母必修课"
          isPlain={!gift?.courses?.length}
          onShare={this.onShare}
        />
      </View>
    );
  }

  private renderCampaign(gift: RequiredCourseGift) {
    const isVisitor = LoginState.getVisitorState();
    return (
      <>
        <ScrollView
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={(event) => this.bar.current?.follow(event)}
        >
          <ImageBackground source={Images.parentHomeBbanner_new} style={styles.banner}>
            <Text style={styles.window}>{windowText(gift.status.days, isVisitor)}</Text>
          </ImageBackground>
          {this.renderCourses(gift)}
          <View style={styles.block}>
            <Text style={styles.heading}>给家长的课前思考题</Text>
            <Image source={Images.pic_obl_detailsmain01_new} style={styles.questions} />
          </View>
          <ZezOdudovComments parent={this} comments={gift.comments} />
          <View style={styles.block}>
            <Text style={styles.heading}>你身边的教育专家</Text>
            <Image source={Images.pic_obl_detailsmain02} style={styles.experts} />
          </View>
          <View style={styles.end} />
        </ScrollView>
        <ZezOdudovFooter ref={this.footer} parent={this} gift={gift} />
        <ChooseGroupMode
          ref={this.chooser}
          parent={this}
          onLeftPress={this.onReceive}
          onRightPress={this.onPick}
        />
        <ZezOdudovSharePopup ref={this.poster} parent={this} />
      </>
    );
  }

  private renderCourses(gift: RequiredCourseGift) {
    const { status, courses } = gift;
    const isOpen = status.status === Stage.open;
    // A tapped tab wins. Before that, the service's age_group decides, and whatever is not
    // Ages.young, a missing value included, falls to Ages.older. The result matters only while the
    // gift is open.
    const shown = this.groupType ?? (status.age_group === Ages.young ? Ages.young : Ages.older);
    // Tabs and preview belong together: once the stage is no longer open, the tabs go and the list
    // holds the received courses, whose items may then be opened.
    return (
      <View style={styles.card}>
        {isOpen && <AgeTabs chosen={shown} onChoose={this.onTab} />}
        <Text style={styles.tip}>{tipLine(status)}</Text>
        {(isOpen ? coursesFor(courses, shown) : receivedCourses(gift)).map((course) => (
          <ZezOdudovCourseItem key={course.id} parent={this} data={course} isReceived={!isOpen} />
        ))}
      </View>
    );
  }
}

/**
 * Taken once as the module loads, so the sizes below don't follow a later change of the window.
 * For a window 375 wide, the banner is 375 by 322 and the pictures are 343 wide.
 */
const WINDOW = Variable.wWdith;
const WIDTH = WINDOW - 32;

/**
 * The card is pulled 95 up over the banner, and the line on the banner stands 115 above its lower
 * edge, which leaves 20 between the two. Change both values together.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFEDE4' },
  banner: {
    width: WINDOW,
    height: (WINDOW * 966) / 1125,
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  window: {
    marginBottom: 115,
    paddingHorizontal: 16,
    lineHeight: 26,
    borderRadius: 13,
    overflow: 'hidden',
    fontSize: Variable.font13,
    fontWeight: '600',
    color: Variable.white,
    backgroundColor: Colour.alert,
  },
  card: {
    marginTop: -95,
    marginHorizontal: 16,
    paddingBottom: 8,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Variable.white,
  },
  tip: {
    marginTop: 14,
    marginBottom: 4,
    marginHorizontal: 12,
    fontSize: Variable.font12,
    lineHeight: 18,
    color: '#FF6A3D',
  },
  block: { marginTop: 24, marginHorizontal: 16 },
  heading: {
    marginBottom: 12,
    textAlign: 'center',
    fontSize: Variable.font18,
    fontWeight: '600',
    color: Variable.black_five,
  },
  questions: { width: WIDTH, height: (WIDTH * 732) / 1053 },
  experts: { width: WIDTH, height: (WIDTH * 792) / 686 },
  end: { height: 76 },
});
