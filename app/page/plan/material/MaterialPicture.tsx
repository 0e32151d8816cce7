/*
 * Shows one picture of the material over the page, with buttons to close and to save it.
 * `ImagePreview` holds the address and the opening and closing; this class adds the turning of the
 * screen. Opening frees the orientation and closing locks it again, and a change of the window
 * size redraws the picture.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { savePicture } from '@/common/util/savePicture';
import { ImagePreview } from '@/common/widgets/media/ImagePreview';
import { Button } from '@/common/widgets/parts/Button';
import { Variable } from '@/design/Variable';
import { lockOrientation, unlockOrientation } from '@/platform/screen';
import { onWindowChange, windowSize } from '@/platform/system';

/** A picture of the material over the whole screen. While it is open, the screen follows the phone. */
export class MaterialPicture extends ImagePreview {
  protected override didMount() {
    // `renderBody` reads the window size as it draws, so without this redraw a turned phone would
    // keep the old measures.
    this.whenLeaving(onWindowChange(() => this._refresh()));
  }

  override selfProps() {
    return { ...super.selfProps(), style: { backgroundColor: 'rgba(0,0,0,0.8)' } };
  }

  /**
   * Both directions matter: without the lock on closing, the page beneath would stay free to turn.
   */
  protected override takeScreen(isOpen: boolean) {
    super.takeScreen(isOpen);
    if (isOpen) unlockOrientation();
    else lockOrientation('portrait');
  }

  /**
   * An arrow field, so it keeps its `this` when handed to both `renderPicture` and the button.
   */
  private save = () => savePicture(this, this.address, '图片保存成功');

  override renderBody() {
    return (
      <>
        {this.renderPicture(windowSize(), this.save)}
        <TouchableOpacity
          style={styles.close}
          hitSlop={15}
          accessibilityRole="button"
          onPress={() => this.hide()}
        >
          <Text style={styles.closeText}>关闭</Text>
        </TouchableOpacity>
        <Button text="保存图片" style={styles.save} onPress={this.save} />
      </>
    );
  }
}

const styles = StyleSheet.create({
  close: { position: 'absolute', top: 60, right: 20 },
  closeText: { fontSize: Variable.font16, color: Variable.white },
  save: { position: 'absolute', bottom: 60, alignSelf: 'center', width: 140 },
});
