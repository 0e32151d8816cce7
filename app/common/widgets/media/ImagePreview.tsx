/*
 * Lays one network picture over the whole screen on black, where it can be zoomed and saved to the
 * album. `show` stores the address, which both the drawing and the saving then read. Opening hides
 * the status bar, and closing brings it back. A press on the picture hides the popup, while a long
 * press or the button in the corner starts a save that ends with a notice of success or failure.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { FsManager } from '@/common/util/FsManager';
import { Variable } from '@/design/Variable';
import { alert } from '@/platform/alert';
import { downloadFile, saveToAlbum } from '@/platform/pictures';
import { StatusBar } from '@/platform/screen';
import { hasNotch, isIOS } from '@/platform/system';

import { Popup } from '../popups/Popup';
import { CacheImage } from './CacheImage';
import { ZoomView } from './ZoomView';

/** One network picture over the whole screen, to be looked at closely and saved. */
export class ImagePreview extends Popup {
  protected address = '';
  private isSaving = false;
  /**
   * True from opening to closing, so that unmounting gives back the status bar only if this popup
   * still holds it.
   */
  private hasScreen = false;

  override selfProps() {
    return { ...super.selfProps(), coverScreen: true, style: { backgroundColor: '#000' } };
  }

  override show(address: string): void {
    // A plain field, whose change draws nothing by itself, so the refresh has to come after it.
    this.address = address;
    this._refresh();
    super.show();
  }

  override onOpen(): void {
    this.takeScreen(true);
  }

  override onClose(): void {
    this.takeScreen(false);
    super.onClose();
  }

  /** A reload may take away the row that it belongs to. */
  protected override willUnmount(): void {
    if (this.hasScreen) this.takeScreen(false);
  }

  /** For the picture alone, and back. */
  protected takeScreen(isOpen: boolean) {
    this.hasScreen = isOpen;
    StatusBar.setHidden(isOpen);
  }

  /**
   * An arrow field keeps its `this` when `renderBody` hands it on as a bare function. Called
   * without an address, as the long press and the button do, it saves the picture on show.
   */
  saveImgToCamera = async (address = this.address): Promise<void> => {
    // The flag is set before the first await, so a second press during a save ends here without a
    // notice.
    if (this.isSaving) return;
    this.isSaving = true;
    let file = '';
    try {
      file = await downloadFile(address);
      await saveToAlbum(file);
      this.alert(true);
    } catch {
      this.alert(false);
    } finally {
      this.isSaving = false;
      // Only a finished download has left a path here. The downloaded file goes away whether or
      // not the album took it.
      if (file) await FsManager.remove(file);
    }
  };

  alert(isSaved: boolean): void {
    const message = isSaved ? '图片已保存到本地相册' : '保存失败，请检查是否开启存储访问权限';
    alert('保存到相册', message, [{ text: '好的' }]);
  }

  override renderHeader(): ReactNode {
    return null;
  }

  protected renderPicture(size: { width: number; height: number }, onLongPress: () => unknown) {
    return (
      <ZoomView {...size} onPress={() => this.hide()} onLongPress={() => void onLongPress()}>
        <CacheImage
          source={{ uri: this.address }}
          resizeMode="contain"
          hideBackground
          style={size}
        />
      </ZoomView>
    );
  }

  override renderBody() {
    // Off iOS the picture gives up 80 of the height: of 800 it gets 720, on iOS all 800.
    const size = { width: this.width(), height: this.height() - (isIOS ? 0 : 80) };
    return (
      <View style={[styles.page, hasNotch() && styles.pulledUp]}>
        {this.renderPicture(size, this.saveImgToCamera)}
        <TouchableOpacity
          style={[styles.save, { bottom: hasNotch() ? 30 : 10 }]}
          hitSlop={{ top: 10, left: 50, bottom: 40, right: 20 }}
          accessibilityRole="button"
          onPress={() => void this.saveImgToCamera()}
        >
          <Text style={styles.saveText}>保存</Text>
        </TouchableOpacity>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pulledUp: { marginTop: -24 },
  save: { position: 'absolute', right: 20 },
  saveText: { fontSize: Variable.font15, color: Variable.white },
});
