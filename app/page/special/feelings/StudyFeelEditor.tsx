/*
 * Edits the draft that lives in the parent page: text and picture addresses are written straight
 * into the parent's fields. Those fields are plain, so each change is followed by `redraw`, which
 * refreshes this area and then the parent's form. A picture is picked, uploaded and, once the
 * service has returned its address, added to the list. `isAdding` covers that whole path,
 * `isUploading` just the part after the choice.
 */
import { ActivityIndicator, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/CacheImage';
import { MultilineTextInput } from '@/common/widgets/MultilineTextInput';
import { Area } from '@/core/Area';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { pickPicture } from '@/platform/picturePicker';
import { isIOS } from '@/platform/system';

import type { PostStudyFell } from '../PostStudyFell';

/** What may be posted; more can be typed, to be shortened. */
export const MAX_LENGTH = 500;
/**
 * The input stops at this length, while the counter turns red from 501.
 */
const MAX_TYPED = 1500;
const MAX_PICTURES = 3;

/** The text and up to three pictures of a note. */
export class StudyFeelEditor extends Area<{ parent: PostStudyFell }> {
  /** From the choice of a picture until it is with the service: one after another. */
  private isAdding = false;

  private onChangeText = (text: string): void => {
    this.props.parent.content = text;
    this.redraw();
  };

  /**
   * Both are needed: this area shows the counter and pictures, and the parent's form depends on
   * the same fields.
   */
  private redraw() {
    this._refresh();
    this.props.parent.refreshBtn();
  }

  private setUploading(isUploading: boolean) {
    this.props.parent.isUploading = isUploading;
    this.redraw();
  }

  private onInsertImg = async (): Promise<void> => {
    // A second tap while the picker is open or a picture is on its way is ignored, so there is one
    // upload at a time and the limit of three holds.
    if (this.isAdding) return;
    this.isAdding = true;
    try {
      const { path, filename = '' } = await pickPicture({ quality: 0.8 });
      // Set after the choice, so the waiting cover does not show while the user is still picking.
      this.setUploading(true);
      await this.onInsertImgCallback(path, isIOS ? filename : String(Date.now()));
    } catch (error) {
      // Closing the picker without a choice arrives as an error too, and passes without a message.
      if ((error as { code?: string }).code !== 'E_PICKER_CANCELLED')
        this.showMsg('图片上传发生错误');
    } finally {
      // Runs after success, failure and cancelling alike; otherwise the button would stay dead.
      // The redraw in `setUploading` is also what makes a newly added picture appear.
      this.isAdding = false;
      this.setUploading(false);
    }
  };

  private async onInsertImgCallback(path: string, name: string): Promise<void> {
    const { result, data } = await this.queryOnce<{ url: string }>('/image/v1/imgUpload', {
      file: this.createUploadFile(path, name),
      target: 'notes',
    });
    // A picture counts when the service reports error 0 and gives an address. A refusal is told to
    // the user here and does not throw.
    if (result?.error === 0 && data?.url) this.props.parent.imageArray.push(data.url);
    else this.showMsg('图片上传失败');
  }

  /**
   * Changes the parent's array in place. If the same address is there twice, the first is taken
   * out, which leaves the same list either way.
   */
  private onDeleteImage(url: string): void {
    const { imageArray } = this.props.parent;
    imageArray.splice(imageArray.indexOf(url), 1);
    this.redraw();
  }

  /**
   * The input gets no value, so text flows from it to the parent and not back. The add button goes
   * away at three pictures. The waiting cover comes last and fills the box, so it lies over the
   * input and the buttons during an upload.
   */
  override renderArea() {
    const { content, imageArray, isUploading } = this.props.parent;
    return (
      <View style={styles.box}>
        <MultilineTextInput
          style={styles.input}
          allowAutoHeight
          maxLength={MAX_TYPED}
          placeholder="请发表您的学后感受"
          placeholderTextColor={Variable.basalt_grey}
          onChangeText={this.onChangeText}
        />
        <View style={styles.foot}>
          {imageArray.map((url, place) => this.renderPicture(url, place))}
          {imageArray.length < MAX_PICTURES && (
            <TouchableOpacity
              style={[styles.picture, styles.add]}
              accessibilityRole="button"
              accessibilityLabel="添加图片"
              onPress={() => void this.onInsertImg()}
            >
              <IconFont name="AddImage" size={22} color={Variable.pinkish_grey} />
            </TouchableOpacity>
          )}
          <Text style={[styles.count, content.length > MAX_LENGTH && styles.tooMany]}>
            {`${content.length}/${MAX_LENGTH}`}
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
   * Keyed by place, as two pictures could share one address.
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
    marginTop: 10,
    padding: 12,
    borderRadius: 12,
    backgroundColor: Variable.background_new,
    overflow: 'hidden',
  },
  input: {
    minHeight: 168,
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
