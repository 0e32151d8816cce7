/*
 * Shows the web page at `url` under a header that follows the page's title, with a confirm button
 * below it unless the link turns that off. Each navigation hands its title to PageTitle, whose
 * text then goes to the header.
 */
import { StyleSheet, View } from 'react-native';

import { PageTitle } from '@/common/web/PageTitle';
import { WebFrame } from '@/common/web/WebFrame';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import type { WebNavigation } from '@/platform/WebView';

import { ConfirmLearnButton } from './sections/ConfirmLearnButton';

type Params = {
  url: string;
  /** Wins over those of the pages. */
  title?: string;
  hideButton?: boolean | string;
};

/** A web page for instructors, who confirm once that they have studied it. Only links lead here. */
export class InstructorBrowser extends Page<Params> {
  static override navigationOptions = Page.CustomIconNaviHeader('加载中...');

  protected override readonly neededParams = ['url'];
  private title = new PageTitle(this.param.title);
  private shown = '';

  onNavigation = ({ title }: WebNavigation): void => {
    this.title.announce(title);
    // Repeated events with an unchanged text stop here, so the header is set only on a change.
    if (this.title.text === this.shown) return;
    this.shown = this.title.text;
    this.setHeader({ title: this.shown, disable: false });
  };

  override renderPage() {
    this.statusBarBlackWhite();
    // hideButton can come as a boolean or as text, so String() makes true and 'true' both hide the
    // button; undefined, 'false' and '1' keep it.
    const { url, hideButton } = this.param;
    return (
      <View style={styles.page}>
        <WebFrame url={url} onNavigation={this.onNavigation} />
        {String(hideButton) !== 'true' && <ConfirmLearnButton parent={this} />}
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Variable.white } });
