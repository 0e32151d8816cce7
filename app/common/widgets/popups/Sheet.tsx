import type { ReactNode } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Variable } from '@/design/Variable';

import { Dialog } from './Dialog';
import type { ModalBoxSettings } from './ModalBox';

/** A `Dialog` at the lower end of the screen, within reach of the thumb. A tap beside it closes it. */
export class Sheet<Props extends object = object, PageData = unknown> extends Dialog<
  Props,
  PageData
> {
  override selfProps(): ModalBoxSettings {
    return {
      ...super.selfProps(),
      backdropOpacity: 0.45,
      backdropPressToClose: true,
      style: { maxHeight: 0.85 * Variable.wHeight },
    };
  }

  protected override renderContent(): ReactNode {
    return (
      <SafeAreaView edges={['bottom']} style={sheetPanel}>
        {this.renderParts()}
      </SafeAreaView>
    );
  }
}

/** The panel itself. */
export const sheetPanel = {
  flexGrow: 1,
  flexShrink: 1,
  borderTopLeftRadius: 16,
  borderTopRightRadius: 16,
  backgroundColor: Variable.white,
  boxShadow: '0 -4px 24px rgba(40,37,37,0.14)',
} as const;
