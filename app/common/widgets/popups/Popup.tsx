import { createRef, type ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';

import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { exitApp } from '@/platform/appLife';
import { hasNotch } from '@/platform/system';

import { ModalBox, type ModalBoxSettings } from './ModalBox';

/**
 * The base of every pop-up. Its owner draws it closed, keeps a reference and calls `show` and `hide`.
 * Subclasses draw `renderBody`, change the frame in `selfProps` and hear of the end in `onClose`.
 * What is a card or a panel extends `Dialog` or `Sheet`, which bring the look along.
 */
export class Popup<Props extends object = object, PageData = unknown> extends Area<
  Props,
  PageData
> {
  private box = createRef<ModalBox>();

  selfProps(): ModalBoxSettings {
    return {
      position: 'bottom',
      entry: 'bottom',
      backdrop: true,
      backdropOpacity: 0,
      backdropPressToClose: false,
      swipeToClose: false,
      backButtonClose: true,
      coverScreen: false,
      transparent: true,
      isDisabled: false,
      style: { backgroundColor: 'rgba(248,248,248,0.95)' },
      zIndex: 10000,
      onOpened: () => this.onOpen(),
      onClosed: () => this.onClose(),
    };
  }

  selfHeaderStyle(): StyleProp<ViewStyle> {
    return [styles.header, { top: hasNotch() ? 51.5 : 27.5 }];
  }

  /**
   * Shows what the user has asked for, there or not at all: an answer may come when they have gone on.
   * Subclasses may take what they are to show.
   */
  show(..._data: never[]): void {
    if (this.isOnTop()) this.raise();
  }

  /**
   * Opens it unasked, or as a part of what is open: under another screen it waits for the user. Subclasses add
   * what goes with its opening here, as `show` may not come to it.
   */
  raise(): void {
    this.box.current?.open();
    GA.screen(this.constructor.name);
  }

  /** True while the user must not get past this pop-up: closing it leaves the app. */
  disableClose(): boolean {
    return false;
  }

  /** Makes the frame ask `disableClose` again. */
  enableClose(): void {
    this._refresh();
  }

  hide(): void {
    if (this.disableClose()) exitApp();
    this.box.current?.close();
  }

  /** The pop-up has closed, whatever closed it. */
  onClose(): void {
    this.box.current?.close();
  }

  /** The pop-up has finished opening. */
  onOpen(): void {}

  override renderArea(): ReactNode {
    return (
      <ModalBox {...this.selfProps()} ref={this.box} isDisabledClose={this.disableClose()}>
        {() => this.renderContent()}
      </ModalBox>
    );
  }

  protected renderContent(): ReactNode {
    return (
      <>
        {this.renderHeader()}
        {this.renderBody()}
      </>
    );
  }

  renderHeader(): ReactNode {
    return <View style={this.selfHeaderStyle()}>{this.renderCloseButton()}</View>;
  }

  renderBody(): ReactNode {
    return <View />;
  }

  renderCloseButton(): ReactNode {
    return (
      <TouchableOpacity
        style={styles.close}
        accessibilityRole="button"
        accessibilityLabel="关闭"
        onPress={() => this.hide()}
      >
        <IconFont name="Delete" size={29} color={Variable.pig_pink_two} />
      </TouchableOpacity>
    );
  }
}

const styles = StyleSheet.create({
  header: { position: 'absolute', right: 20, zIndex: 10001 },
  close: { backgroundColor: 'transparent' },
});
