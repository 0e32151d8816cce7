import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Variable } from '@/design/Variable';

import type { ButtonProps } from '../parts/Button';
import type { ModalBoxSettings } from './ModalBox';
import { Popup } from './Popup';
import { CardButtons, CardClose, CardContent } from './popupParts';

/**
 * A pop-up that is a card in the middle of the dimmed screen. Subclasses name its `title` and `buttons`
 * and draw what stands between them in `renderBody`; a text may be returned as it is.
 */
export class Dialog<Props extends object = object, PageData = unknown> extends Popup<
  Props,
  PageData
> {
  override selfProps(): ModalBoxSettings {
    const style = { backgroundColor: 'rgba(40,37,37,0.8)' };
    return { ...super.selfProps(), coverScreen: true, style };
  }

  title(): string {
    return '';
  }

  /** From left to right, the main one last. They leave the pop-up open: their handlers hide it. */
  buttons(): ButtonProps[] {
    return [];
  }

  override renderHeader(): ReactNode {
    return <CardClose onPress={() => this.hide()} />;
  }

  /** In place of the title, as a picture that may stand out above the card. */
  renderTop(): ReactNode {
    const title = this.title();
    return title ? <Text style={styles.title}>{title}</Text> : <View style={styles.gap} />;
  }

  protected override renderContent(): ReactNode {
    return <DialogCard>{this.renderParts()}</DialogCard>;
  }

  protected renderParts(): ReactNode {
    return (
      <>
        {this.renderHeader()}
        {this.renderTop()}
        <CardContent style={styles.body}>{this.renderBody()}</CardContent>
        <CardButtons buttons={this.buttons()} />
      </>
    );
  }
}

/** The card itself, for pop-ups that can't extend `Dialog`. */
export const DialogCard = ({ children }: { children: ReactNode }) => (
  <View style={styles.page}>
    <View style={styles.card}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 48 },
  card: {
    flexShrink: 1,
    width: Variable.wWdith - 80,
    borderRadius: 16,
    backgroundColor: Variable.white,
    boxShadow: '0 8px 32px rgba(40,37,37,0.14)',
  },
  /** Keeps a text clear of the close mark. */
  gap: { height: 24 },
  title: {
    paddingTop: 26,
    paddingHorizontal: 44,
    fontSize: Variable.font18,
    lineHeight: 26,
    fontWeight: '600',
    textAlign: 'center',
    color: Variable.black_three,
  },
  body: { paddingHorizontal: 24, paddingTop: 16, paddingBottom: 20 },
});
