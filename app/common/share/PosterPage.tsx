import { createRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { Page } from '@/core/Page';
import type { Params } from '@/core/types';
import { Variable } from '@/design/Variable';

import type { PosterView } from './PosterView';
import type { SharePayload, ShareResult, ShareTargetID } from './Share';
import { ShareModal } from './ShareModal';

/** A screen that is a poster over the sheet that saves and shares it. After a share it stays, for the next friend. */
export abstract class PosterPage<Param extends object = Params> extends Page<Param> {
  static override navigationOptions = Page.NoneNaviHeader();

  private shareModal = createRef<ShareModal>();

  /** The poster that the user sees. */
  protected abstract poster(): PosterView | null | undefined;
  protected abstract renderPoster(): ReactNode;

  /** What is shared beside the picture. */
  protected shareDetails(_target: ShareTargetID): SharePayload {
    return { action: 'ZezOdudovShareSuccess' };
  }

  protected override didMount() {
    this.shareModal.current?.raise();
  }

  hide = (): void => {
    this.shareModal.current?.hide();
    this.naviBack();
  };

  /** The close mark was pressed. */
  protected onClose(): void {
    this.hide();
  }

  saveImage(): unknown {
    return this.poster()?.save('图片保存成功');
  }

  private shareData = async (target: ShareTargetID) =>
    this.poster()?.toShare(this.shareDetails(target));

  private shareCallback = ({ errCode, msg }: ShareResult) =>
    this.showMsg(errCode === 0 ? '分享成功' : msg);

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <PlainTitleBar title="" backIcon="PopupClose" onBack={() => this.onClose()} />
        <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
          {this.renderPoster()}
        </ScrollView>
        <ShareModal
          ref={this.shareModal}
          parent={this}
          backdrop={false}
          isHideTitle
          isShowSave
          saveImage={() => this.saveImage()}
          shareData={this.shareData}
          shareCallback={this.shareCallback}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  /** The sheet lies over the lower end. */
  content: { alignItems: 'center', paddingTop: 24, paddingBottom: 180 },
});
