import { StyleSheet, View } from 'react-native';

import { Page } from '@/core/Page';
import { BackButton } from '@/core/views/BackButton';
import { Variable } from '@/design/Variable';

import { WebFrame } from './WebFrame';

type Params = {
  url: string;
  /** Draws no black band behind the notch of an iPhone. */
  hideIPhoneXHeader?: boolean;
};

/** A page over the whole screen under a floating back button: the live lectures. */
export class BackButtonBrowser extends Page<Params> {
  static override navigationOptions = Page.NoneNaviHeader();

  protected override readonly neededParams: readonly string[] = ['url'];

  protected override didMount(): void {
    this.noticePageRefresh('LiveHome');
  }

  override renderPage() {
    this.statusBarLight();
    const hasNotch = this.isIPhoneX();
    return (
      <View style={styles.page}>
        {hasNotch && !this.param.hideIPhoneXHeader && <View style={styles.band} />}
        <WebFrame url={this.param.url} fullScreenVideo adjustInsets={false} />
        <BackButton
          parent={this}
          size={Variable.font24}
          style={[styles.back, { top: hasNotch ? 66 : 21 }]}
          iconStyle={styles.icon}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  band: { width: '100%', height: 44, backgroundColor: '#000' },
  back: { position: 'absolute', left: 0 },
  /** A page may be as white as the arrow. */
  icon: {
    width: 36,
    marginLeft: 10,
    borderRadius: 18,
    overflow: 'hidden',
    lineHeight: 36,
    textAlign: 'center',
    backgroundColor: 'rgba(40,37,37,0.45)',
  },
});
