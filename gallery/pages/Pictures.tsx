/*
 * Draws a poster that can be captured to an image file, lets a picture be picked instead, and
 * saves the result to the album. Capturing and picking both hand a promise of a file path to one
 * method, which puts the path into the state and deletes the file it replaces. Saving reads that
 * same path. Outcomes that need words, good or bad, end up as the text under the buttons.
 */
import { Component, createRef } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Image as CachedImage } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';

import { Button } from '@/common/widgets/parts/Button';
import { IconFont } from '@/design/IconFont';
import { loadFonts } from '@/design/loadFonts';
import { captureView, deleteFile, pickPicture, saveToAlbum } from '@/platform/pictures';
import { QrCode } from '@/platform/QrCode';
import { Images } from '@/res/images';

/** A poster with everything that posters hold, and what becomes of it. */
export default class PicturesPage extends Component<object, { file?: string; told?: string }> {
  /**
   * Both start out absent: file is the picture shown at the bottom, told the last message.
   */
  override state: { file?: string; told?: string } = {};
  /**
   * What gets captured. Its view is marked as not collapsable, since Android may otherwise flatten
   * a view away and leave no native view to capture.
   */
  private poster = createRef<View>();

  override componentDidMount() {
    // The page may be drawn before the fonts are there, so it is drawn again once they have
    // loaded, without any change of state.
    void loadFonts().then(() => this.forceUpdate());
  }

  /**
   * Takes the promise and not the path, so that a failed capture and a failed pick land in the
   * same catch.
   */
  private show = async (file: Promise<string>) => {
    // Remembered before the wait, because afterwards the state may already name the new file.
    const before = this.state.file;
    try {
      this.setState({ file: await file, told: undefined });
      // The old file goes only after the new path has arrived. If the capture or pick fails, this
      // is never reached and the former picture stays.
      if (before) await deleteFile(before);
    } catch (error) {
      // A code wins over the message, which is shown only when there is no code. A failed deletion
      // arrives here too, with the new path already handed to the state.
      const { code, message } = error as Error & { code?: string };
      this.setState({ told: code ?? message });
    }
  };

  private capture = () => this.show(captureView(this.poster));

  /**
   * Asks for a crop of 300 by 300 and passes on only the path of the picture.
   */
  private pick = () =>
    this.show(
      pickPicture({ cropping: { width: 300, height: 300 } }).then((picture) => picture.path),
    );

  /**
   * Leaves the file in the state, so the same picture can be saved again.
   */
  private save = () =>
    saveToAlbum(this.state.file ?? '').then(
      () => this.setState({ told: '已保存' }),
      (error: Error) => this.setState({ told: error.message }),
    );

  override render() {
    const { file, told } = this.state;
    return (
      <ScrollView contentContainerStyle={styles.page}>
        <View ref={this.poster} collapsable={false} style={styles.poster}>
          <CachedImage source={Images.guide1_x} style={styles.picture} contentFit="cover" />
          <View style={styles.row}>
            <Image source={Images.logo} style={styles.avatar} />
            <View style={styles.texts}>
              <Text style={styles.name}>怎样陪孩子写作业</Text>
              <Text numberOfLines={2} style={styles.text}>
                孩子写作业拖拉，往往不是懒，而是不知道从哪里开始。先一起把今天的任务分成三小段，再各自安静地做。
              </Text>
              <Text style={styles.text}>
                <IconFont name="Time" size={14} color="#f0764c" /> 12 分钟
              </Text>
            </View>
          </View>
          <LinearGradient colors={['#ffb36b', '#ff7e32']} style={styles.foot}>
            <Text style={styles.invite}>长按识别二维码</Text>
            <View style={styles.qr}>
              <QrCode value="https://example.com/course/12?s=1" size={64} />
            </View>
          </LinearGradient>
        </View>
        <View style={styles.buttons}>
          <Button small text="截图" onPress={this.capture} />
          <Button small text="选图片" onPress={this.pick} />
          <Button small text="保存到相册" onPress={this.save} />
        </View>
        <Text>{told}</Text>
        {file && <Image source={{ uri: file }} style={styles.file} resizeMode="contain" />}
      </ScrollView>
    );
  }
}

/**
 * The preview has the poster's 300 by 340, so a capture fills it. A pick cropped to 300 by 300 is
 * fitted inside and leaves 20 free above and 20 below.
 */
const styles = StyleSheet.create({
  page: { padding: 20, gap: 12, backgroundColor: '#ddd' },
  poster: {
    width: 300,
    height: 340,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: '#fff',
  },
  picture: { width: 300, height: 150 },
  row: { flexDirection: 'row', padding: 12, gap: 10 },
  avatar: { width: 44, height: 44, borderRadius: 22 },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 17, fontWeight: '600' },
  text: { fontSize: 13, lineHeight: 18, color: '#666' },
  foot: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 14,
  },
  invite: { color: '#fff', fontSize: 15 },
  qr: { padding: 4, backgroundColor: '#fff' },
  buttons: { flexDirection: 'row', gap: 10 },
  file: { width: 300, height: 340 },
});
