/*
 * Puts a course result on a poster that can be saved or shared. The result is handed over first,
 * raising the popup then starts a request for the pictures of that course, and the poster is drawn
 * once both are there; until then the body shows a loading view. The inherited code reaches the
 * drawn poster through a ref, which is empty as long as the poster isn't mounted.
 */
import { createRef } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { PosterPopup } from '@/common/share/PosterPopup';
import { PosterView } from '@/common/share/PosterView';
import type { ShareResult } from '@/common/share/Share';
import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Loading } from '@/core/views/Loading';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { LearnedLines } from './LearnedLines';
import type { CourseResult } from './records';

type ShareInfo = { img: string; wx_qr_code: string };

/** Shows friends what was learned. */
export class ExercisePosterPopup extends PosterPopup {
  /**
   * Must be set before the popup is raised, because the request reads its course id without a
   * check.
   */
  private result?: CourseResult;
  /**
   * Not cleared by a new show or raise: the pictures of the last good answer stay until another
   * one replaces them.
   */
  private share?: ShareInfo;
  private view = createRef<PosterView>();

  override selfProps() {
    return {
      ...super.selfProps(),
      entry: 'top' as const,
      style: { backgroundColor: Variable.background_normal },
    };
  }

  /**
   * The result is stored before the base class acts, so whatever super.show() sets off already
   * finds it.
   */
  override show(result: CourseResult): void {
    this.result = result;
    super.show();
  }

  override raise(): void {
    super.raise();
    void this.load();
  }

  /**
   * Only error 0 together with data fills the poster. After a failure the popup closes if it has
   * nothing to draw, but stays open when an earlier request has left its pictures.
   */
  private async load() {
    const params = { course_id: this.result!.courseID };
    const { result, data } = await this.query<ShareInfo>('/course/v1/eval_share', params);
    if (result?.error === 0 && data) {
      this.share = data;
      this._refresh();
    } else if (!this.share) this.hide();
  }

  protected override poster() {
    return this.view.current;
  }

  protected override shareDetails() {
    return { action: 'ZezOdudovShareSuccess' };
  }

  /**
   * Closes only after a save that yields a truthy value. Without a mounted poster the call gives
   * undefined, and the popup stays open.
   */
  override saveImage = async (): Promise<void> => {
    if (await this.poster()?.save('图片保存成功')) this.close();
  };

  override shareCallback = ({ errCode, msg }: ShareResult): void =>
    this.showMsg(errCode === 0 ? '分享成功' : msg);

  /**
   * No inherited header, since the body brings its own title bar with the closing icon.
   */
  override renderHeader() {
    return null;
  }

  override renderBody() {
    const { share, result } = this;
    return (
      <View style={styles.page}>
        <PlainTitleBar title="" backIcon="PopupClose" onBack={() => this.close()} />
        {share && result ? this.renderPoster(share, result) : <Loading />}
      </View>
    );
  }

  /**
   * Takes both values as arguments, so that the check in renderBody settles the undefined case for
   * everything drawn here.
   */
  private renderPoster(share: ShareInfo, result: CourseResult) {
    return (
      <>
        <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
          <PosterView ref={this.view} quality={0.9} style={styles.poster}>
            <CacheImage source={{ uri: share.img }} style={StyleSheet.absoluteFill} />
            <Image source={Images.pic_test_sharepost_trophy} style={styles.trophy} />
            <View style={styles.box}>
              <Text style={styles.title}>我通过了课程的全部测试</Text>
              <LearnedLines data={result} textStyle={styles.line} />
            </View>
            <View style={styles.strip}>
              <View style={styles.texts}>
                <Text style={styles.invitation}>长按扫码，立即加入学习</Text>
                <Text style={styles.about}>VenloraAPP-你身边的家庭教育顾问</Text>
              </View>
              <CacheImage source={{ uri: share.wx_qr_code }} style={styles.code} />
            </View>
          </PosterView>
        </ScrollView>
        {this.renderSheet({ isShowSaveCancel: false, isHideTitle: true })}
      </>
    );
  }
}

/**
 * The height follows from this at 952 to 536: a wWdith of 400 gives a poster 286 wide and about
 * 508 high.
 */
const WIDTH = 0.715 * Variable.wWdith;

/**
 * The poster's content sits at its lower end. The trophy reaches 16 into the box below it and
 * needs its zIndex to lie on top; of the box's upper padding of 24, 8 remain free under it.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { alignItems: 'center', paddingTop: 24, paddingBottom: 170 },
  poster: {
    width: WIDTH,
    height: (WIDTH * 952) / 536,
    justifyContent: 'flex-end',
    padding: 16,
    backgroundColor: Variable.white,
  },
  trophy: { width: 148, height: 114, marginBottom: -16, alignSelf: 'center', zIndex: 1 },
  box: {
    marginBottom: 14,
    paddingTop: 24,
    paddingHorizontal: 8,
    paddingBottom: 14,
    gap: 6,
    borderRadius: 10,
    backgroundColor: 'rgba(0,0,0,0.2)',
  },
  title: {
    textAlign: 'center',
    fontSize: Variable.font15,
    fontWeight: '600',
    color: '#FDF0BE',
  },
  line: { fontSize: Variable.font11, lineHeight: 18, color: Variable.white },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 8,
    borderRadius: 8,
    backgroundColor: 'rgba(0,0,0,0.2)',
  },
  texts: { flex: 1, gap: 4 },
  invitation: { fontSize: Variable.font12, fontWeight: '500', color: Variable.white },
  about: { fontSize: Variable.font9, color: Variable.white },
  code: { width: 50, height: 50, borderRadius: 5, overflow: 'hidden' },
});
