/*
 * Edits the text and pictures of a post. What was written lives in the `owner` object, which is
 * changed in place; `redraw` then draws the editor again and tells the screen through `onChange`.
 * A picture is chosen, sent, and its address appended to `owner.imageArray`, while `countUploads`
 * keeps `owner.isUploading` in step. Typing and choosing further pictures remain possible during
 * an upload.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { choosePicture, sendPicture } from '@/common/util/sendPicture';
import { Area } from '@/core/Area';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { CacheImage } from '../media/CacheImage';
import { MultilineTextInput } from './MultilineTextInput';

/** The screen that sends the post: it keeps what was written. */
export type PostOwner = {
  content: string;
  /** The addresses of the pictures that are with the service. */
  imageArray: string[];
  /** Pictures are on their way there. */
  isUploading: boolean;
};

type Props = {
  owner: PostOwner;
  placeholder: string;
  /** What may be posted. */
  mostCharacters: number;
  /** What can be typed, to be shortened; unless told otherwise, no more than that. */
  mostTyped?: number;
  mostPictures: number;
  /** What the pictures are for, in the service's words. */
  target: string;
  /** Of the pictures, 0 to 1. */
  quality: number;
  minHeight?: number;
  /** Text, pictures or the upload have changed. */
  onChange?: () => void;
};

/** A text with a few pictures, each of which is sent as soon as it is picked. */
export class PostEditor extends Area<Props> {
  /**
   * Set only while a picture is being chosen, not while it is sent, so uploads may overlap but
   * choices may not.
   */
  private isChoosing = false;
  /**
   * How many pictures are being sent. With two of them `isUploading` stays true until the second
   * has ended.
   */
  private uploads = 0;

  /**
   * React doesn't notice a change inside `owner`, so each method here that makes one must call
   * this, and only after the change: the drawing and the screen read the new values.
   */
  private redraw() {
    this._refresh();
    this.props.onChange?.();
  }

  private onChangeText = (text: string): void => {
    this.props.owner.content = text;
    this.redraw();
  };

  private countUploads(change: 1 | -1) {
    this.uploads += change;
    this.props.owner.isUploading = this.uploads > 0;
    this.redraw();
  }

  private onInsertImg = async (): Promise<void> => {
    if (this.isChoosing) return;
    const { owner, target, quality } = this.props;
    // Set before the wait, because further taps can come during it.
    this.isChoosing = true;
    const picture = await choosePicture(this, quality);
    this.isChoosing = false;
    if (!picture) return;
    // Counted before the sending starts, so that the place is taken at once: with two pictures,
    // one upload and room for three, 2 + 1 < 3 fails and the add button goes.
    this.countUploads(1);
    const url = await sendPicture(this, picture, target);
    // Without an address no picture is added, but the count still falls. The push comes first, so
    // the drawing in `countUploads` already has the picture and its place doesn't look free in
    // between. Pictures thus stand in the order in which their uploads end, not in which they were
    // chosen.
    if (url) owner.imageArray.push(url);
    this.countUploads(-1);
  };

  /**
   * Changes the owner's own array, so the picture leaves the post; the service isn't told here.
   */
  private onDeleteImage(url: string): void {
    const { imageArray } = this.props.owner;
    imageArray.splice(imageArray.indexOf(url), 1);
    this.redraw();
  }

  override renderArea() {
    const { owner, placeholder, mostCharacters, mostPictures, minHeight = 168 } = this.props;
    // With `mostCharacters` 100 and `mostTyped` 200, a text of 150 can be typed and the counter
    // shows 150/100 in the `tooMany` colour. Without `mostTyped` the field stops at 100.
    const { mostTyped = mostCharacters } = this.props;
    // The field takes `content` only when it is created and keeps its own text from then on.
    // Content set from elsewhere later would change the counter but not the field.
    const { content, imageArray, isUploading } = owner;
    return (
      <View style={styles.box}>
        <MultilineTextInput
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
          {imageArray.length + this.uploads < mostPictures && (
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
        {isUploading && <Text style={styles.wait}>图片上传中</Text>}
      </View>
    );
  }

  /**
   * Keyed by place, as the same address may occur twice.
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
  /** In the corner over the text, which can be read and written on. */
  wait: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 12,
    borderBottomRightRadius: 8,
    fontSize: Variable.font10,
    lineHeight: 14,
    color: Variable.white,
    backgroundColor: Variable.light_oragge,
    pointerEvents: 'none',
  },
});
