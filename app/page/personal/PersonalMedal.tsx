/*
 * Loads the user and two lists of medals and draws them as a header and two grids under one scroll
 * view. Tapping a medal records the tap and passes the whole medal to its detail page. The scroll
 * position goes to the title bar through a ref, so scrolling does not render the wall anew.
 */
import { createRef } from 'react';
import {
  ImageBackground,
  ScrollView,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
} from 'react-native';

import { PullTitleBar } from '@/common/widgets/bars/PullTitleBar';
import { Avatar } from '@/common/widgets/media/Avatar';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { GA } from '@/core/GA';
import { Page } from '@/core/Page';
import type { Params } from '@/core/types';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { MedalInfo, MedalWall } from './medal/records';

/** The medal wall: all medals there are, earned or not. */
export class PersonalMedal extends Page<Params, MedalWall> {
  static override navigationOptions = Page.NoneNaviHeader();

  /**
   * Stays null until the bar is mounted, so earlier scroll events are dropped.
   */
  private titleBar = createRef<PullTitleBar>();

  /**
   * Marked as needed, because the drawing reads `user`, `grow` and `special` from the data without
   * a fallback.
   */
  override loadRemoteData() {
    return { req: this.query<MedalWall>('/user/v1/medal'), need: true };
  }

  /**
   * The detail page takes the medal under the key `data` and relies on its id to load the rest.
   */
  onPressItem(medal: MedalInfo): void {
    GA.event('EVENT_CLICK_USER_MEDAL');
    this.naviTo('PersonalMedalDetail', { data: medal });
  }

  override renderPage() {
    this.statusBarBlackWhite();
    const { grow, special } = this.data;
    // The title bar follows the scroll view so that it is drawn above the content where the two
    // overlap.
    return (
      <View style={styles.page}>
        <ScrollView
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={(event) => this.titleBar.current?.follow(event)}
        >
          {this.renderHeader()}
          {this.renderSection('成长勋章', grow)}
          {this.renderSection('特别成就勋章', special)}
        </ScrollView>
        <PullTitleBar ref={this.titleBar} title="我的勋章" />
      </View>
    );
  }

  private renderHeader() {
    const { avatar, name } = this.data.user;
    return (
      <ImageBackground source={Images.pic_medal_bg} style={styles.header}>
        <Avatar uri={avatar} style={styles.avatar} />
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        <Text style={styles.slogan}>每一次成长，都值得被点亮</Text>
      </ImageBackground>
    );
  }

  /**
   * A missing list still shows its title, over an empty grid.
   */
  private renderSection(title: string, medals?: MedalInfo[]) {
    return (
      <>
        <Text style={styles.title} accessibilityRole="header">
          {title}
        </Text>
        <View style={styles.grid}>{medals?.map(this.renderItem)}</View>
      </>
    );
  }

  /**
   * An arrow function, because `map` is given it bare and it would otherwise lose `this`. The id
   * serves as key and so must be unique within a section.
   */
  private renderItem = (medal: MedalInfo) => (
    <TouchableOpacity
      key={medal.id}
      style={styles.item}
      accessibilityRole="button"
      onPress={() => this.onPressItem(medal)}
    >
      <CacheImage source={{ uri: medal.thumb }} hideBackground style={styles.medal} />
      <Text style={styles.medalName} numberOfLines={1}>
        {medal.name}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * Read once when the module loads, so the sizes below do not follow a later change. At a width of
 * 375 the header is 375 * 484 / 750 = 242 high. An item is (375 - 16) / 3, about 119.7 wide, where
 * 16 is the grid's padding on both sides; three items fill a row and the fourth wraps.
 */
const WIDTH = Variable.wWdith;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  content: { paddingBottom: 30 },
  header: {
    width: WIDTH,
    height: (WIDTH * 484) / 750,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 30,
  },
  avatar: {
    width: 60,
    height: 60,
    borderWidth: 2,
    borderRadius: 30,
    borderColor: Variable.white,
  },
  name: {
    maxWidth: '80%',
    marginTop: 10,
    fontSize: Variable.font16,
    lineHeight: 22,
    color: Variable.white,
  },
  slogan: { marginTop: 4, fontSize: Variable.font12, lineHeight: 17, color: Variable.white },
  title: {
    paddingLeft: 16,
    fontSize: Variable.font16,
    lineHeight: 42,
    fontWeight: '600',
    color: Variable.black_six,
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8 },
  item: { width: (WIDTH - 16) / 3, alignItems: 'center', paddingVertical: 10 },
  medal: { width: 80, height: 80 },
  medalName: { marginTop: 6, fontSize: Variable.font13, color: Variable.black_five },
});
