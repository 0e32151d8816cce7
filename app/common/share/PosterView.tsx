import { createRef, type ContextType, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { FsManager } from '@/common/util/FsManager';
import { PictureWatch } from '@/common/widgets/media/CacheImage';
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

/** A picture that hasn't come by then counts as one that couldn't be had. */
const PATIENCE_MS = 15_000;

/**
 * Something drawn that the user may save or share as a picture. Its network pictures must be
 * `CacheImage`s: it waits for them. Nobody has to delete the files that it makes.
 */
export class PosterView extends Area<Props> {
  static override contextType = PictureWatch;
  /** The latest file. When WeChat never answers, it is still there. */
  private static latest = '';

  private view = createRef<View>();
  /** Counts the drawings that ask for all pictures anew. */
  private drawing = 0;
  /** The pictures that are still awaited or couldn't be had. */
  private lacking = new Map<string, 'awaited' | 'missing'>();
  private waiting: (() => void)[] = [];
  private saving?: Promise<boolean>;

  private watch: NonNullable<ContextType<typeof PictureWatch>> = (picture, state) => {
    // A poster around this one awaits the same pictures.
    (this.context as ContextType<typeof PictureWatch>)?.(picture, state);
    if (state) this.lacking.set(picture, state);
    else this.lacking.delete(picture);
    if (!this.lacks('awaited')) this.waiting.splice(0).forEach((go) => go());
  };

  private lacks(state: 'awaited' | 'missing'): boolean {
    return [...this.lacking.values()].includes(state);
  }

  /** Waits for the pictures. Those that couldn't be had are asked for once more. */
  private async loadPictures(): Promise<void> {
    if (this.lacks('missing')) {
      this.lacking.forEach((_, picture) => this.lacking.set(picture, 'awaited'));
      this.drawing++;
      this._refresh();
    }
    const giveUp = () => this.lacking.forEach((_, picture) => this.watch(picture, 'missing'));
    const patience = setTimeout(giveUp, PATIENCE_MS);
    while (this.lacks('awaited')) await new Promise<void>((resolve) => this.waiting.push(resolve));
    clearTimeout(patience);
  }

  /** The picture in a file; undefined when the poster was closed before that was made, or is incomplete. */
  private async capture(): Promise<string | undefined> {
    await this.loadPictures();
    if (this.hasLeft) return undefined;
    if (this.lacks('missing')) {
      this.showMsg('图片加载失败，请重试');
      return undefined;
    }
    const { quality = 0.8, format = 'jpg' } = this.props;
    await FsManager.remove(PosterView.latest);
    PosterView.latest = await captureView(this.view, { quality, format });
    if (!this.hasLeft) return PosterView.latest;
    await FsManager.remove(PosterView.latest);
    return undefined;
  }

  /**
   * Puts the picture into the photo album and tells the user how that went. False when there is none or
   * the album may not be used: the user can try again.
   */
  save(saved = '海报已保存到相册，快去分享给好友吧', what = '图片'): Promise<boolean> {
    this.saving ??= this.putIntoAlbum(saved, what).finally(() => (this.saving = undefined));
    return this.saving;
  }

  private async putIntoAlbum(saved: string, what: string): Promise<boolean> {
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
      <View key={this.drawing} ref={this.view} collapsable={false} style={style}>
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
