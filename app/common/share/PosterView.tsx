import { createRef, type ContextType, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { FsManager } from '@/common/util/FsManager';
import { PictureWatch } from '@/common/widgets/CacheImage';
import { Area } from '@/core/Area';
import { askAlbumPermission, captureView, saveToAlbum } from '@/platform/pictures';

import type { SharePayload } from './Share';

type Props = {
  /** 0 to 1. */
  quality?: number;
  format?: 'jpg' | 'png';
  /** Of the corners on screen. In the picture they stay square: what a JPEG can't leave clear is black. */
  radius?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * Something drawn that the user may save or share as a picture. Its network pictures must be
 * `CacheImage`s: it waits for them. Nobody has to delete the files that it makes.
 */
export class PosterView extends Area<Props> {
  static override contextType = PictureWatch;
  /** The latest file. When WeChat never answers, it is still there. */
  private static latest = '';

  private view = createRef<View>();
  private awaited = new Set<string>();
  private waiting: (() => void)[] = [];

  private watch = (picture: string, isAwaited: boolean): void => {
    // A poster around this one awaits the same pictures.
    (this.context as ContextType<typeof PictureWatch>)?.(picture, isAwaited);
    if (isAwaited) this.awaited.add(picture);
    else this.awaited.delete(picture);
    if (!this.awaited.size) this.waiting.splice(0).forEach((go) => go());
  };

  /** The picture in a file; undefined when the poster was closed before that was made. */
  private async capture(): Promise<string | undefined> {
    if (this.awaited.size) await new Promise<void>((resolve) => this.waiting.push(resolve));
    if (this.hasLeft) return undefined;
    const { quality = 0.8, format = 'jpg' } = this.props;
    await FsManager.remove(PosterView.latest);
    PosterView.latest = await captureView(this.view, { quality, format });
    if (!this.hasLeft) return PosterView.latest;
    await FsManager.remove(PosterView.latest);
    return undefined;
  }

  /**
   * Puts the picture into the photo album and tells the user how that went. False when the album may
   * not be used, so that the user can allow it and try again, or when there is no picture.
   */
  async save(saved = '海报已保存到相册，快去分享给好友吧', what = '图片'): Promise<boolean> {
    let file: string | undefined;
    try {
      file = await this.capture();
      if (!file) return false;
      if (!(await askAlbumPermission(what))) {
        this.showMsg(`权限获取失败，${what}未保存！`);
        return false;
      }
      await saveToAlbum(file);
      this.showMsg(saved);
    } catch {
      this.showMsg(`${what}保存失败！`);
    } finally {
      if (file) await FsManager.remove(file);
    }
    return true;
  }

  /**
   * The picture as the share sheet takes it; the sheet deletes the file after the share. When it can't
   * be made, the user is told and there is nothing to share.
   */
  async toShare(details: SharePayload): Promise<SharePayload | undefined> {
    const file = await this.capture().catch(() => this.showMsg('海报生成失败，请重试'));
    if (!file) return undefined;
    return {
      type: 'imageFile',
      title: '有育儿困惑 看Venlora',
      description: '这个课程很棒推荐给你',
      thumbImage: file,
      imageUrl: file,
      ...details,
    };
  }

  override renderArea() {
    const { radius, style, children } = this.props;
    const view = (
      <View ref={this.view} collapsable={false} style={style}>
        {children}
      </View>
    );
    return (
      <PictureWatch value={this.watch}>
        {radius ? <View style={[styles.frame, { borderRadius: radius }]}>{view}</View> : view}
      </PictureWatch>
    );
  }
}

const styles = StyleSheet.create({ frame: { alignSelf: 'center', overflow: 'hidden' } });
