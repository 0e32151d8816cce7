import { StyleSheet } from 'react-native';

import { Dialog } from '@/common/widgets/Dialog';
import { WholePicture } from '@/common/widgets/WholePicture';
import { Variable } from '@/design/Variable';

import type { PlanModule } from '../records';
import { ageText } from '../rules';

/** What a module is about. */
export class PlanModal extends Dialog {
  private module?: PlanModule;

  override show(module: PlanModule): void {
    this.module = module;
    this._refresh();
    super.show();
  }

  override title() {
    return this.module ? `${this.module.name}\n${ageText(this.module)}` : '';
  }

  override renderBody() {
    return this.module && <WholePicture url={this.module.img} style={styles.picture} />;
  }
}

const styles = StyleSheet.create({ picture: { width: Variable.wWdith - 128, borderRadius: 8 } });
