/*
 * Loads a legal text and draws it as native text in a popup, line by line. A subclass supplies the
 * text through loadText; load keeps it in `text`, which rowsOf splits into rows when the body is
 * drawn. An empty `text` stands for "not loaded", both on mounting and after a failure.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Popup } from '@/common/widgets/popups/Popup';
import { Variable } from '@/design/Variable';
import { openAddress } from '@/platform/appLife';

import { rowsOf, type LegalRow } from './legalText';

/** Shows a legal text over the screen that offers it. */
export abstract class LegalPopup extends Popup {
  protected text = '';

  /** The texts are long and rarely read: none is loaded before a screen offers it. */
  abstract loadText(): Promise<string>;

  protected override didMount() {
    void this.load();
  }

  /** Opaque: what lies under it would spoil the small print. */
  override selfProps() {
    const style = { backgroundColor: Variable.background_modal };
    return { ...super.selfProps(), coverScreen: true, style };
  }

  override raise() {
    super.raise();
    // A text that is there is kept, so a second showing asks for nothing.
    if (!this.text) void this.load();
  }

  private async load() {
    // A failure ends as '', which lets the next raise try again.
    this.text = await this.loadText().catch(() => '');
    this._refresh();
  }

  override renderBody(): ReactNode {
    // Before the text arrives, rowsOf('') gives a single spacer, so the body is blank.
    return (
      <ScrollView contentContainerStyle={styles.text}>
        {rowsOf(this.text).map((row, place) => (
          <Row key={place} {...row} />
        ))}
      </ScrollView>
    );
  }
}

function Row({ kind, text, link }: LegalRow) {
  if (kind === 'spacer') return <View style={styles.spacer} />;
  return (
    <Text style={styles[kind]}>
      {text}
      {link && (
        <Text
          accessibilityRole="link"
          style={styles.link}
          onPress={() => void openAddress(link.address)}
        >
          {link.text}
        </Text>
      )}
    </Text>
  );
}

/**
 * Spacers and outer padding are multiples of it: 78 above the text, 208 below.
 */
const LINE = 26;
const paragraph = { fontSize: Variable.font15, lineHeight: LINE, color: Variable.black_five };

const styles = StyleSheet.create({
  text: { paddingHorizontal: 20, paddingTop: 3 * LINE, paddingBottom: 8 * LINE },
  title: { fontSize: Variable.font20, fontWeight: 'bold', color: Variable.black_five },
  heading: { ...paragraph, fontWeight: 'bold', marginVertical: 20 },
  paragraph,
  spacer: { height: LINE },
  link: { color: Variable.light_oragge },
});
