/*
 * Stacks a header, a 24-high spacer for notched devices and a body, with header and body open to
 * subclasses. The isHideTitle parameter drops only the spacer; the header is rendered either way.
 */
import { StyleSheet, View } from 'react-native';

import { Popup } from '@/common/widgets/popups/Popup';
import { hasNotch } from '@/platform/system';

/** A pop-up whose body keeps clear of the notch. */
export class PrivacyPopup<Props extends object = object> extends Popup<
  Props & { isHideTitle?: boolean }
> {
  protected override renderContent() {
    return (
      <>
        {this.renderHeader()}
        {this.param.isHideTitle ? null : <View style={hasNotch() && styles.spacer} />}
        {this.renderBody()}
      </>
    );
  }
}

const styles = StyleSheet.create({ spacer: { width: '100%', height: 24 } });
