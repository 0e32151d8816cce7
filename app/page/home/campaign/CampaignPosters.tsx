/*
 * Shows a poster with the user's QR code laid over a background picture, ready to be shared. The
 * abstract class does the work: raise() picks a fresh picture address, opens the popup and starts
 * load(), whose answer makes renderBody() draw the poster. The two subclasses supply only a title,
 * a background and the place of the code.
 */
import { createRef } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';

import { PosterPopup } from '@/common/share/PosterPopup';
import { PosterView } from '@/common/share/PosterView';
import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { H5_HOST } from '@/core/AppConfig';
import { Variable } from '@/design/Variable';

import type { RequiredCourseShareInfo } from '../records';

const WIDTH = 0.63 * Variable.wWdith;
/**
 * Keeps the proportions of 750 by 1334. A window 375 wide gives a poster of about 236 by 420, so
 * unit is close to 1; at twice that width it is close to 2.
 */
const HEIGHT = (WIDTH * 1334) / 750;
/** The measures of the QR code are those of a poster of this height. */
const unit = HEIGHT / 420;

/** A poster of the campaign with the user's own QR code. */
abstract class CampaignPoster extends PosterPopup {
  protected abstract readonly title: string;
  /** The poster without its code, on the service's web host. */
  protected abstract readonly background: string;
  /** Where the code stands, in the poster's units. */
  protected abstract readonly place: Pick<ViewStyle, 'width' | 'left' | 'right' | 'bottom'>;

  /** The latest, which shows until another one has come. */
  private share?: RequiredCourseShareInfo;
  /** Asks for the picture anew each time. */
  private picture = '';
  /**
   * Filled only once a share has loaded, since renderBody() draws nothing before; until then
   * poster() returns null.
   */
  private view = createRef<PosterView>();

  override selfProps() {
    return {
      ...super.selfProps(),
      entry: 'top' as const,
      style: { backgroundColor: Variable.background_normal },
    };
  }

  override raise(): void {
    // Made once per opening and kept, because a random number drawn in renderBody() would load the
    // picture again at each redraw. It is set before super.raise(), so the first drawing already
    // has it.
    this.picture = `${H5_HOST}${this.background}?n=${Math.random()}`;
    super.raise();
    void this.load();
  }

  private async load() {
    const path = '/course/v1/required_course_share';
    const { result, data } = await this.query<RequiredCourseShareInfo>(path);
    // A failed request closes the popup only if no earlier code is there to show; otherwise the
    // older one stays.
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

  override renderHeader() {
    return null;
  }

  override renderBody() {
    if (!this.share) return null;
    const { width, left, right, bottom } = this.place;
    // A side that a poster leaves out must stay undefined, as multiplying it would give NaN.
    // Measures have to be plain numbers: "50%" would become NaN too.
    const scaled = (measure: unknown) =>
      measure === undefined ? undefined : Number(measure) * unit;
    // Height repeats the width, as the code is square.
    const code = {
      width: scaled(width),
      height: scaled(width),
      left: scaled(left),
      right: scaled(right),
      bottom: scaled(bottom),
    };
    return (
      <View style={styles.page}>
        <PlainTitleBar title={this.title} onBack={() => this.close()} />
        <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
          <PosterView ref={this.view} quality={0.9} style={styles.poster}>
            <CacheImage source={{ uri: this.picture }} style={styles.background} />
            <CacheImage source={{ uri: this.share.wx_qr_code }} style={[styles.code, code]} />
          </PosterView>
        </ScrollView>
        {this.renderSheet({ isShowSaveCancel: false, isHideTitle: true })}
      </View>
    );
  }
}

/** Invites other parents to the campaign. */
export class ZezOdudovSharePopup extends CampaignPoster {
  protected readonly title = '新父母必修课';
  protected readonly background = '/minAppImg/pic/pic_obl_sharepost01.png';
  /**
   * Stands at the right edge, so left is not given: with a unit of 2, the code is 100 wide, 56
   * from the right and 50 from the bottom.
   */
  protected readonly place = { width: 50, right: 28, bottom: 25 };
}

/** Shows friends what was learned. */
export class AwardSharePopup extends CampaignPoster {
  protected readonly title = '晒一晒我的成绩单';
  protected readonly background = '/minAppImg/pic/pic_obl_sharepost02.png';
  protected readonly place = { width: 48, left: 38, bottom: 42 };
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { alignItems: 'center', paddingTop: 42, paddingBottom: 150 },
  poster: { width: WIDTH, height: HEIGHT },
  background: { width: WIDTH, height: HEIGHT },
  code: { position: 'absolute', borderRadius: 5, overflow: 'hidden' },
});
