import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { TAB_HEADER_HEIGHT } from '@/core/AppConfig';
import { Area } from '@/core/Area';

type Props = {
  title: string;
  /** How much of the page the bar covers, 0 to 1. */
  opacityNum: number;
};

/** The title bar over the banner of the series, which takes on its colour when the page is scrolled. */
export class ColumnStickyBar extends Area<Props> {
  override renderArea() {
    return (
      <View style={styles.bar}>
        <LinearGradient
          pointerEvents="none"
          colors={['rgba(0,0,0,0.4)', 'rgba(0,0,0,0)']}
          style={styles.shade}
        />
        <View style={[styles.background, { opacity: this.param.opacityNum }]} />
        <PlainTitleBar parent={this} title={this.props.title} isClear />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, height: TAB_HEADER_HEIGHT },
  /** Banners may be as white as the title. */
  shade: { ...StyleSheet.absoluteFill, bottom: -20 },
  background: { ...StyleSheet.absoluteFill, backgroundColor: '#b8d07e' },
});
