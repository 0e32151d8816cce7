/*
 * Renders a piece of HTML across the screen's width inside a margin and sends pressed links to the
 * parent's browser page.
 */
import { StyleSheet, View } from 'react-native';

import type { Base } from '@/core/Base';
import { Variable } from '@/design/Variable';
import { HtmlView } from '@/platform/HtmlView';

/** A text of the service with its pictures. Its links open inside the app. */
export const Content = ({ parent, data }: { parent: Base<object>; data: string }) => (
  <View style={styles.content}>
    <HtmlView
      html={data}
      width={Variable.wWdith - 2 * MARGIN}
      textStyle={{ fontSize: 15, lineHeight: 24, color: Variable.black_five }}
      tagStyles={{ div: { marginTop: 10 } }}
      onLink={(url) => parent.naviTo('Browser', { url })}
    />
  </View>
);

/**
 * Taken off twice for the width, so 360 leaves 330. It has to stand above the styles, which read
 * it as the module loads.
 */
const MARGIN = 15;

const styles = StyleSheet.create({
  content: {
    padding: MARGIN,
    paddingTop: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Variable.light_grey,
    backgroundColor: Variable.white,
  },
});
