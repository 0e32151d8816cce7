/*
 * Opens the share sheet in several layouts, and beside it a share card, posters, an invitation and
 * a picture preview. A table of props drives the layouts: an entry yields one button and one
 * mounted sheet, joined by a ref made once for the page. The sheets all share the same data, and
 * their callbacks answer only with a message on this page.
 */
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { LivePosterPopup } from '@/common/share/LivePosterPopup';
import { ShareModal, type ShareModalProps } from '@/common/share/ShareModal';
import { SharePopup } from '@/common/share/SharePopup';
import { ImagePreview } from '@/common/widgets/media/ImagePreview';
import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { BlueSpiritAlert } from '@/page/referral/poster/BlueSpiritAlert';
import { AppToast } from '@/root/overlays/AppToast';

/**
 * Puts the origin in front, so 'qr/1.png' becomes an absolute address under /media/.
 */
const media = (path: string) => `${globalThis.location?.origin}/media/${path}`;
const imgs = [1, 2, 3].map((id) => ({ url: media(`window/${id}.png`) }));
const qrcode = media('qr/1.png');

/**
 * Holds only what differs between the layouts. The keys serve as button labels and as the way back
 * to the props in renderArea, so a new entry needs no other change.
 */
const sheets: Record<string, Partial<ShareModalProps>> = {
  网页: { backdrop: true, backdropPressToClose: true, showCancelButton: true },
  海报: { isShowSave: true, isShowSaveCancel: true },
  无标题: { isShowSave: true, isHideTitle: true },
  深色: {
    isShowSave: true,
    isHideTitle: true,
    isWhiteSave: true,
    backgroundColor: '#342851',
    textColor: '#D5D6DA',
  },
  推广: { isShowSave: true, isShowBlue: true },
  小程序卡片: { backdrop: true, miniShare: true, showCancelButton: true },
};

/** The share sheet in its layouts, posters and the preview of a picture. */
export default class Sharing extends Area {
  /**
   * The bare name is the table above, while this.sheets is the list made from it. The refs are
   * created once for the page, so they stay the same over redraws.
   */
  private sheets = Object.keys(sheets).map((name) => ({ name, sheet: createRef<ShareModal>() }));
  private card = createRef<SharePopup>();
  private posters = createRef<LivePosterPopup>();
  private preview = createRef<ImagePreview>();
  private invitation = createRef<BlueSpiritAlert>();

  /**
   * The refs are read when a button is pressed, not when this map is built, at which time they are
   * still empty.
   */
  private others: Record<string, () => void> = {
    网页卡片: () =>
      this.card.current?.show({
        title: '每天十五分钟，和孩子一起读书',
        desc: '一份写给父母的共读小指南',
        image: media('cover/5.png'),
        url: `${globalThis.location?.origin}/wap/article?id=1`,
        backdropPressToClose: true,
      }),
    讲座海报: () => this.posters.current?.show({ imgs, qrcode }),
    // Passes an invitation address and its parameters but no pictures or code, unlike the entry
    // before it.
    默认海报: () =>
      this.posters.current?.show({
        invite_url: 'https://wap.venlora.example/lecture?id=5',
        invite_params: 'ut=ab12cd&channel=app',
      }),
    优惠口令: () => this.invitation.current?.show({ phone: 100_001, blueShareSource: 'hb' }),
    图片预览: () => this.preview.current?.show(media('cover/5.png')),
    // Names a picture that is missing, to show what the preview does when loading fails.
    打不开的图片: () => this.preview.current?.show('/wap/missing.png'),
  };

  /**
   * The sheets receive the function itself, so the object is built when it is called. It carries
   * both a web address and a mini-program path, as one set of data serves all the layouts.
   */
  private shareData = () => ({
    type: 'news' as const,
    title: '每天十五分钟，和孩子一起读书',
    description: '一份写给父母的共读小指南',
    thumbImage: media('cover/5.png'),
    miniThumb: media('cover/5.png'),
    path: 'pages/course/courseDetail/courseDetail?id=5&s=1',
    webpageUrl: `${globalThis.location?.origin}/wap/article?id=1`,
  });

  /**
   * The order of the props matters: coverScreen stands before the spread, so a layout could switch
   * it off, while the data and callbacks stand after it and can't be replaced. An empty msg gives
   * the default text.
   */
  override renderArea() {
    return (
      <View style={styles.page}>
        {this.sheets.map(({ name, sheet }) => this.renderButton(name, () => sheet.current?.show()))}
        {Object.entries(this.others).map(([name, show]) => this.renderButton(name, show))}
        {this.sheets.map(({ name, sheet }) => (
          <ShareModal
            key={name}
            ref={sheet}
            coverScreen
            {...sheets[name]}
            shareData={this.shareData}
            shareCallback={({ msg }) => this.showMsg(msg || '已分享')}
            saveImage={() => this.showMsg('保存图片')}
          />
        ))}
        <SharePopup ref={this.card} />
        <LivePosterPopup ref={this.posters} />
        <ImagePreview ref={this.preview} />
        <BlueSpiritAlert ref={this.invitation} />
        <AppToast />
      </View>
    );
  }

  /**
   * The name is the key. The two lists of buttons are separate arrays, so a name has to be unique
   * only within its own list.
   */
  private renderButton = (name: string, show: () => void) => (
    <Button key={name} small outlined text={name} onPress={show} />
  );
}

/**
 * Wrapped rows of buttons stay packed at the top of the page, 12 apart.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'flex-start',
    gap: 12,
    padding: 24,
    backgroundColor: Variable.white,
  },
});
