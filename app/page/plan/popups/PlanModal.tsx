/*
 * Shows a module's introduction as one long picture under its name and ages. The picture is
 * measured before the dialog opens, so its frame has the right shape from the start.
 */
import { StyleSheet } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Dialog } from '@/common/widgets/popups/Dialog';
import { Variable } from '@/design/Variable';
import { pictureSize } from '@/platform/pictures';

import type { PlanModule } from '../records';
import { ageText } from '../rules';

/** What a module is about: one long picture. Without it there is nothing to open. */
export class PlanModal extends Dialog {
  private module?: PlanModule;
  private aspectRatio = 1;

  /**
   * Opening is delayed until the size is known; if measuring fails, the dialog stays shut.
   */
  override show(module: PlanModule): void {
    this.module = module;
    pictureSize(module.img).then(
      ({ width, height }) => {
        // A slow answer for an earlier module is dropped when another has been asked for since.
        if (this.module !== module) return;
        // A picture of 800 by 1600 gives 0.5: drawn 247 wide on a screen of 375, it is 494 high.
        this.aspectRatio = width / height;
        this._refresh();
        super.show();
      },
      () => undefined,
    );
  }

  override title() {
    return this.module ? `${this.module.name}\n${ageText(this.module)}` : '';
  }

  override renderBody() {
    const { module, aspectRatio } = this;
    return (
      module && (
        <CacheImage source={{ uri: module.img }} style={[styles.picture, { aspectRatio }]} />
      )
    );
  }
}

const styles = StyleSheet.create({
  picture: { width: Variable.wWdith - 128, borderRadius: 8, overflow: 'hidden' },
});
