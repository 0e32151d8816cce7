/*
 * Loads the detail of the medal passed in and draws it in one of two ways: special medals here,
 * the others through `Level`. Both lead to `onShare`, which fetches the poster for one level and
 * opens the popup with it. The medal from the parameters supplies only the id; what is shown comes
 * from the loaded detail.
 */
import { createRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { TAB_HEADER_HEIGHT } from '@/core/AppConfig';
import { Page } from '@/core/Page';

import { Level } from './medal/Level';
import { MedalSharePopup } from './medal/MedalSharePopup';
import { MedalText } from './medal/MedalText';
import type { MedalDetail, MedalInfo, MedalPoster } from './medal/records';
import { isSpecial } from './medal/rules';
import { NIGHT, ShiningMedal } from './medal/ShiningMedal';

/** One medal, large and shining, with its levels. What was earned can be shared as a poster. */
export class PersonalMedalDetail extends Page<{ data: MedalInfo }, MedalDetail> {
  static override navigationOptions = Page.NoneNaviHeader();

  private popup = createRef<MedalSharePopup>();

  /**
   * Covers a missing medal as well as one without an id, since `loadRemoteData` reads the id
   * without a check.
   */
  protected override lacksParams() {
    return !this.param.data?.id;
  }

  override loadRemoteData() {
    const { id } = this.param.data;
    return { req: this.query<MedalDetail>('/user/v1/medal_detail', { id }), need: true };
  }

  hide = (): void => this.naviBack();

  /** Shares a level, counted from 1; 0 is none. */
  onShare = async (level = 1): Promise<void> => {
    // The default of 1 applies only when no level is given; an explicit 0 stays 0 and ends here
    // with the message.
    if (!level) {
      this.showMsg('勋章未点亮，不能分享哦！');
      return;
    }
    const { result, data } = await this.query<MedalPoster>('/user/v1/medal_share', {
      level,
      mid: this.data.id,
    });
    // The popup opens only for a reply that reports no error and carries data.
    if (result.error === 0 && data) this.popup.current?.show(data, isSpecial(this.data));
  };

  override renderPage() {
    this.statusBarBlackWhite();
    // The bar and the popup come after the scroll view, so they are drawn over the medal; the bar
    // is absolute and takes no room from it.
    return (
      <View style={styles.page}>
        <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
          {isSpecial(this.data) ? (
            this.renderSpecial()
          ) : (
            <Level data={this.data} onShare={this.onShare} />
          )}
        </ScrollView>
        <View style={styles.bar}>
          <PlainTitleBar title="" isClear backIcon="PopupClose" onBack={this.hide} />
        </View>
        <MedalSharePopup ref={this.popup} parent={this} />
      </View>
    );
  }

  private renderSpecial() {
    const { name, level, medals } = this.data;
    // Only the first entry of `medals` is used. With an empty list `step` is undefined, and the
    // picture and description are passed as undefined. Level 0 leaves the medal unlit, and sharing
    // it leads to the message in `onShare`.
    const [step] = medals;
    return (
      <View style={styles.special}>
        <ShiningMedal thumb={step?.thumb} isShow={level > 0} />
        <MedalText
          title={name}
          desc={step?.desc}
          isLit={level > 0}
          onShare={() => this.onShare(level)}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: NIGHT },
  content: { alignItems: 'center', paddingBottom: 40 },
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: NIGHT,
  },
  special: { alignItems: 'center', marginTop: TAB_HEADER_HEIGHT + 50 },
});
