/*
 * Draws a poster of one tip, with a motto and a QR code, above the share sheet, and supplies the
 * details for a shared card. `show` stores the tip, and the drawing and the share details both
 * read it from there. The ref to the drawn poster is what the base class gets from `poster`.
 */
import { createRef, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { PosterPopup } from '@/common/share/PosterPopup';
import { PosterView } from '@/common/share/PosterView';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { WAP_HOST } from '@/core/AppConfig';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { KnowledgeTip } from './records';

const LANDING = 'page/PKA/pages/shortVideo/shareLand/shareLand';

/** The poster of a short video. A chat gets a card that plays it in the mini program. */
export class TipSharePopup extends PosterPopup {
  private tip?: KnowledgeTip;
  private view = createRef<PosterView>();

  override selfProps() {
    return { ...super.selfProps(), style: { backgroundColor: 'rgba(0,0,0,0.70)' } };
  }

  /**
   * The tip is stored and drawn before the base class shows the popup: without a tip `renderBody`
   * gives null, and `poster` would have no view to hand out.
   */
  override show(tip: KnowledgeTip): void {
    this.tip = tip;
    this._refresh();
    super.show();
  }

  protected override poster() {
    return this.view.current;
  }

  /**
   * The id goes into the path, so tip 12 leads to `?id=12&s=1` on the landing page. `miniThumb`
   * stays undefined for a tip that came without `share`.
   */
  protected override shareDetails() {
    return {
      miniThumb: this.tip?.share?.img,
      webpageUrl: WAP_HOST,
      path: `${LANDING}?id=${this.tip?.id}&s=1`,
      action: 'KnowledgeShareSuccess',
    };
  }

  /**
   * The sheet has a cancel button of its own, switched on in `renderBody`.
   */
  override renderCloseButton(): ReactNode {
    return null;
  }

  override renderBody() {
    if (!this.tip) return null;
    return (
      <>
        <View style={styles.page}>{this.renderPoster(this.tip)}</View>
        {this.renderSheet({
          isShowSave: false,
          isShowSaveCancel: false,
          showCancelButton: true,
          miniShare: true,
        })}
      </>
    );
  }

  /**
   * A tip without `share` still gets a poster: `thumb` stands in for the picture, and the QR code
   * is left out, as its address comes from the same record.
   */
  private renderPoster({ share, thumb }: KnowledgeTip) {
    return (
      <PosterView ref={this.view} quality={0.7} format="png" style={styles.poster}>
        <CacheImage source={{ uri: share?.img ?? thumb }} style={styles.picture} />
        <View style={styles.strip}>
          <Text style={styles.motto} numberOfLines={1}>
            每天一个小知识，懂孩子懂教育
          </Text>
          <IconFont name="RightArrow" size={10} color="#2E274A" style={styles.arrow} />
          {share && <CacheImage source={{ uri: share.url }} style={styles.qrcode} />}
        </View>
      </PosterView>
    );
  }
}

/**
 * On a screen 375 wide the poster is 243 wide and its picture 194 high.
 */
const WIDTH = 0.648 * Variable.wWdith;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 150 },
  poster: { width: WIDTH, backgroundColor: '#F6F7F8' },
  picture: { width: WIDTH, height: (WIDTH * 194) / 243 },
  strip: {
    height: 61,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 15,
    paddingRight: 10,
  },
  motto: {
    flexShrink: 1,
    // As wide as the poster leaves room for.
    fontSize: Variable.font10 * Math.min(1, Variable.scaleW),
    color: '#2E274A',
  },
  arrow: { width: 16, marginLeft: 5, marginRight: 'auto', textAlign: 'center' },
  qrcode: { width: 42, height: 42 },
});
