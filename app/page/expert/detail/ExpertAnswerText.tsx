/*
 * Renders the expert's HTML at the width of the screen, cut to its first lines for a teaser, and
 * opens its links in the Browser page.
 */
import { StyleSheet, View } from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { HtmlView } from '@/platform/HtmlView';

type Props = {
  html: string;
  /** Shows the first lines only. */
  isTeaser?: boolean;
};

/** What the expert wrote. */
export class ExpertAnswerText extends Area<Props> {
  /**
   * An arrow field keeps its `this` when HtmlView calls it.
   */
  private openLink = (url: string) => this.naviTo('Browser', { url });

  override renderArea() {
    const { html, isTeaser } = this.props;
    return (
      <View style={[styles.text, isTeaser && styles.teaser]}>
        <HtmlView
          html={html}
          width={Variable.wWdith - 32}
          textStyle={TEXT}
          tagStyles={{ div: { marginTop: 10 } }}
          onLink={this.openLink}
        />
      </View>
    );
  }
}

/**
 * The line height of 28 is also what the teaser's height is measured by.
 */
const TEXT = { fontSize: 16, lineHeight: 28, color: '#444' };

/**
 * The text width of the screen less 32 matches the two side paddings of 16. A teaser is 85 high,
 * room for three lines of 28, which make 84; hidden overflow cuts the rest.
 */
const styles = StyleSheet.create({
  text: {
    paddingHorizontal: 16,
    paddingBottom: 16,
    overflow: 'hidden',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Variable.light_grey,
    backgroundColor: Variable.white,
  },
  teaser: { height: 85, paddingBottom: 0, borderBottomWidth: 0 },
});
