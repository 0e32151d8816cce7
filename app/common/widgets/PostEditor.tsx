/*
 * Edits a text and a row of pictures directly inside the `owner` object that the parent passes in;
 * the component itself holds just an input ref and a lock. Each change is written to `owner` first
 * and then goes through `redraw`, which refreshes the editor and tells the parent through
 * `onChange`. A picked picture goes through `sendPicture`, and its address joins `imageArray` once
 * that promise yields one. The parent can therefore read `owner` at any time to submit what is
 * there.
 */
import { createRef } from 'react';
import { ActivityIndicator, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { sendPicture } from '@/common/util/sendPicture';
import { Area } from '@/core/Area';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { CacheImage } from './CacheImage';
import { MultilineTextInput } from './MultilineTextInput';

/** The screen that sends the post: it keeps what was written. */
export type PostOwner = {
  /**
   * Its `length` is what the counter shows: UTF-16 units, so that an emoji such as 😀 counts as 2.
   */
  content: string;
  /** The addresses of the pictures that are with the service. */
  imageArray: string[];
  /** A picture is on its way there. */
  isUploading: boolean;
};

type Props = {
  /**
   * Written to as well as read: the editor assigns `content` and `isUploading` and changes
   * `imageArray` in place, so this has to be the parent's live object and not a copy made for one
   * draw.
   */
  owner: PostOwner;
  placeholder: string;
  /** What may be posted. */
  mostCharacters: number;
  /** What can be typed, to be shortened; unless told otherwise, no more than that. */
  mostTyped?: number;
  /**
   * Once this many are in `imageArray`, the add button is no longer drawn; it comes back when one
   * is removed.
   */
  mostPictures: number;
  /** What the pictures are for, in the service's words. */
  target: string;
  /** Of the pictures, 0 to 1. */
  quality: number;
  /**
   * Of the text input alone, without the row of pictures below it; 168 when left out.
   */
  minHeight?: number;
  /** Text, pictures or the upload have changed. */
  onChange?: () => void;
};

/** A text with a few pictures, each of which is sent as soon as it is picked. */
export class PostEditor extends Area<Props> {
  private input = createRef<MultilineTextInput>();
  /** From the choice of a picture until it is with the service: one after another. */
  private isAdding = false;

  /**
   * For a parent that holds a ref to the editor; does nothing while the input is not mounted.
   */
  blurContentEditor(): void {
    this.input.current?.onBlur();
  }

  /**
   * Needed after every write to `owner`: it is a plain object changed in place, so React notices
   * nothing by itself. `_refresh` covers this editor, `onChange` covers whatever else the parent
   * draws from the same object, such as the state of a submit button.
   */
  private redraw() {
    this._refresh();
    this.props.onChange?.();
  }

  private onChangeText = (text: string): void => {
    this.props.owner.content = text;
    this.redraw();
  };

  private setUploading(isUploading: boolean) {
    this.props.owner.isUploading = isUploading;
    this.redraw();
  }

  /**
   * The lock is taken before the first `await`, because `isUploading` turns true only when
   * `sendPicture` calls `onSend`. Without it a second tap in between would start a second choice.
   * When no address comes back, the list stays as it was and the lock and the waiting sign are
   * still taken away.
   */
  private onInsertImg = async (): Promise<void> => {
    if (this.isAdding) return;
    this.isAdding = true;
    const { owner, target, quality } = this.props;
    const onSend = () => this.setUploading(true);
    const url = await sendPicture(this, { target, quality, onSend });
    // Added before `setUploading(false)`, so that the one redraw there shows the new picture and
    // removes the waiting sign together.
    if (url) owner.imageArray.push(url);
    this.isAdding = false;
    this.setUploading(false);
  };

  private onDeleteImage(url: string): void {
    const { imageArray } = this.props.owner;
    // Changes the array in place, so the owner sees it too: removing `b` from `[a, b, c]` finds
    // index 1 and leaves `[a, c]`.
    imageArray.splice(imageArray.indexOf(url), 1);
    this.redraw();
  }

  override renderArea() {
    const { owner, placeholder, mostCharacters, mostPictures, minHeight = 168 } = this.props;
    // Two limits: `mostTyped` stops the input, `mostCharacters` is what the counter measures
    // against. With 500 to post and 600 to type, a text of 550 is accepted and shown as `550/500`
    // in the warning colour. Without `mostTyped` both are 500.
    const { mostTyped = mostCharacters } = this.props;
    // `content` is handed to the input as `defaultValue`, not as `value`: the text flows from the
    // input to `owner`, and the redraw after each keystroke is not meant to push it back.
    const { content, imageArray, isUploading } = owner;
    return (
      <View style={styles.box}>
        <MultilineTextInput
          ref={this.input}
          style={[styles.input, { minHeight }]}
          allowAutoHeight
          defaultValue={content}
          maxLength={mostTyped}
          placeholder={placeholder}
          placeholderTextColor={Variable.basalt_grey}
          onChangeText={this.onChangeText}
        />
        <View style={styles.foot}>
          {imageArray.map((url, place) => this.renderPicture(url, place))}
          {imageArray.length < mostPictures && (
            <TouchableOpacity
              style={[styles.picture, styles.add]}
              accessibilityRole="button"
              accessibilityLabel="添加图片"
              onPress={() => void this.onInsertImg()}
            >
              <IconFont name="AddImage" size={22} color={Variable.pinkish_grey} />
            </TouchableOpacity>
          )}
          <Text style={[styles.count, content.length > mostCharacters && styles.tooMany]}>
            {`${content.length}/${mostCharacters}`}
          </Text>
        </View>
        {isUploading && (
          <View style={styles.wait}>
            <ActivityIndicator color={Variable.light_oragge} />
            <Text style={styles.waitText}>图片上传中</Text>
          </View>
        )}
      </View>
    );
  }

  /**
   * The key is the place in the row, not the address, so two equal addresses do not clash. After a
   * removal the later pictures move up and take over the keys before them.
   */
  private renderPicture(url: string, place: number) {
    return (
      <View key={place}>
        <CacheImage source={{ uri: url }} style={styles.picture} />
        <TouchableOpacity
          style={styles.remove}
          hitSlop={8}
          accessibilityRole="button"
          accessibilityLabel="删除图片"
          onPress={() => this.onDeleteImage(url)}
        >
          <IconFont name="PopupClose" size={9} color={Variable.white} />
        </TouchableOpacity>
      </View>
    );
  }
}

/**
 * `wait` fills the whole box and is drawn last, so during an upload it lies over the input and the
 * pictures and takes their touches. `overflow: 'hidden'` on `box` cuts it to the rounded corners.
 */
const styles = StyleSheet.create({
  box: {
    padding: 12,
    borderRadius: 12,
    backgroundColor: Variable.background_new,
    overflow: 'hidden',
  },
  input: {
    padding: 0,
    fontSize: Variable.font15,
    lineHeight: 24,
    color: Variable.black_five,
  },
  foot: { flexDirection: 'row', alignItems: 'flex-end', gap: 12, marginTop: 12 },
  picture: { width: 48, height: 48, borderRadius: 8 },
  add: { alignItems: 'center', justifyContent: 'center', backgroundColor: Variable.white },
  remove: {
    position: 'absolute',
    top: -6,
    right: -6,
    width: 18,
    height: 18,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#000',
  },
  count: {
    flex: 1,
    fontSize: Variable.font12,
    textAlign: 'right',
    color: Variable.pinkish_grey,
  },
  tooMany: { color: '#FF5A48' },
  wait: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: 'rgba(246,248,251,0.85)',
  },
  waitText: { fontSize: Variable.font13, color: Variable.dark_grey },
});
