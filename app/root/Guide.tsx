/*
 * Shows the introduction as full-screen pages side by side in a paging scroll view, and leads the
 * visitor from the last one into `Main`. Mounting it triggers the question for consent, which the
 * root component answers. The buttons of the earlier pages scroll on by one page, while the last
 * one calls `naviLogin`, which records the guide as shown and then tries to enter. If that fails,
 * the visitor stays on the last page and can tap again.
 */
import { createRef } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Event } from '@/core/Event';
import { Page } from '@/core/Page';
import { returnLink } from '@/core/outsideLinks';
import { GuideMgr } from '@/core/stores/GuideMgr';
import { Variable } from '@/design/Variable';
import { hasNotch } from '@/platform/system';
import { Images } from '@/res/images';

import { EntryPage } from './EntryPage';

/** Each page with its picture for phones without and with a notch. */
const pages = [
  {
    pictures: [Images.guide1, Images.guide1_x],
    title: '育儿难题，天天都有',
    text: '写作业、玩手机、闹情绪\n一桩接一桩，不知道该怎么办',
  },
  {
    pictures: [Images.guide2, Images.guide2_x],
    title: '想让孩子变得更强',
    text: '却不知道该培养哪些能力\n也不知道从哪里做起',
  },
  {
    pictures: [Images.guide3, Images.guide3_x],
    title: '现在，和Venlora一起出发',
    text: '跟着专家学，陪着孩子练\n每天进步一点点',
  },
];

/** The three-page introduction that a user without a sign-in token sees once. */
export class Guide extends EntryPage {
  static override navigationOptions = Page.NoneNaviHeader();

  private pager = createRef<ScrollView>();

  protected override didMount() {
    Event.trigger(Event.PRIVACY, true);
  }

  naviLogin = () => {
    // Recorded before the request is sent, so the guide counts as shown whether or not the entry
    // succeeds.
    GuideMgr.setGuideHaveShowed();
    returnLink();
    // With `canStay`, an answer whose error isn't 0 ends the attempt and keeps this screen. `Boot`
    // leaves the option out and goes on to `Main` even without an answer, since a splash offers
    // nothing to tap.
    return this.enterMain({ canStay: true });
  };

  private showPage(place: number) {
    // Each page is exactly as wide as the screen, so its place times that width is where it
    // starts: on a screen 390 wide, the third page has place 2 and starts at 780.
    this.pager.current?.scrollTo({ x: place * Variable.wWdith, animated: true });
  }

  override renderPage() {
    this.statusBarLight();
    return (
      <ScrollView
        ref={this.pager}
        style={styles.page}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
      >
        {pages.map(({ pictures, title, text }, place) => {
          // Decides both the text and the action of the button. With three pages, places 0 and 1
          // scroll to 1 and 2, and place 2 enters the app, so `showPage` is never asked for a page
          // beyond the end.
          const isLast = place === pages.length - 1;
          return (
            <View key={place}>
              <Image
                source={pictures[hasNotch() ? 1 : 0]}
                style={styles.picture}
                resizeMode="cover"
              />
              <View style={styles.words}>
                <Text style={styles.title}>{title}</Text>
                <Text style={styles.text}>{text}</Text>
              </View>
              <Button
                text={isLast ? '马上进入' : '下一页'}
                style={styles.button}
                textStyle={styles.label}
                onPress={isLast ? this.naviLogin : () => this.showPage(place + 1)}
              />
            </View>
          );
        })}
      </ScrollView>
    );
  }
}

/**
 * The words are placed from this value too: above it come the button's height of 46 and 4.5% of
 * the screen's height. With a notch and a height of 800 that makes 85 + 46 + 36 = 167 from the
 * bottom. Whoever changes the button's height must change the 46 in `words` as well.
 */
const buttonBottom = hasNotch() ? 85 : 55;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  picture: { width: Variable.wWdith, height: Variable.wHeight },
  words: {
    position: 'absolute',
    left: 12,
    right: 12,
    bottom: buttonBottom + 46 + 0.045 * Variable.wHeight,
    alignItems: 'center',
  },
  title: { fontSize: Variable.font24, fontWeight: '600', color: Variable.black_five },
  text: {
    marginTop: 10,
    fontSize: Variable.font15,
    lineHeight: 24,
    textAlign: 'center',
    color: Variable.basalt_grey,
  },
  button: {
    position: 'absolute',
    left: 82,
    bottom: buttonBottom,
    width: Variable.wWdith - 164,
    height: 46,
    borderRadius: 23,
  },
  label: { fontSize: Variable.font14, fontWeight: '500' },
});
