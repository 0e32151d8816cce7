/*
 * Shows a web page in a sheet of fixed height; show must supply the address, which is stored
 * before the redraw so that the frame loads it.
 */
import { StyleSheet, View } from 'react-native';

import { WebFrame } from '@/common/web/WebFrame';
import { Sheet } from '@/common/widgets/popups/Sheet';
import { Variable } from '@/design/Variable';

/** The rules of the weekly task, a page of the service. */
export class ShareRuleModal extends Sheet {
  private address = '';

  override selfProps() {
    // A fixed height gives the flexible page room to fill: a window 800 high makes 536.
    const style = { height: 0.67 * Variable.wHeight };
    return { ...super.selfProps(), backdropPressToClose: false, style };
  }

  override show(address: string): void {
    this.address = address;
    this._refresh();
    super.show();
  }

  override title() {
    return '活动规则';
  }

  protected override renderParts() {
    // The web frame is left out while the address is empty, as it is before the first show.
    return (
      <>
        {this.renderHeader()}
        {this.renderTop()}
        <View style={styles.page}>{this.address !== '' && <WebFrame url={this.address} />}</View>
      </>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, marginTop: 12 } });
