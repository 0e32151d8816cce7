import { StyleSheet, View } from 'react-native';

import { PlainTitleBar } from '@/common/widgets/PlainTitleBar';
import { Area } from '@/core/Area';

/** Lies over the medal wall and turns white when the medals are scrolled under it. */
export class MedalTitleBar extends Area {
  private pullTop = false;

  pull(pullTop: boolean): void {
    if (pullTop === this.pullTop) return;
    this.pullTop = pullTop;
    this._refresh();
  }

  override renderArea() {
    return (
      <View style={styles.over}>
        <PlainTitleBar title="我的勋章" isClear={!this.pullTop} />
      </View>
    );
  }
}

const styles = StyleSheet.create({ over: { position: 'absolute', top: 0, left: 0, right: 0 } });
