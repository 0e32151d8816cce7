import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Page } from '@/core/Page';
import type { Params } from '@/core/types';
import { Variable } from '@/design/Variable';

/** A form about the parent or a child. */
export class FormPage<
  Edited extends object,
  Param extends object = Params,
  Data = unknown,
> extends Page<Param, Data> {
  /** What the form shows, with all that the user has changed. */
  protected modifyData = {} as Edited;

  protected change(changed: Partial<Edited>) {
    Object.assign(this.modifyData, changed);
    this._refresh();
  }

  /** True when the service has taken the change; otherwise the user has been told why not. */
  protected async save(path: string, fields: object): Promise<boolean> {
    const { result } = await this.upload(path, fields);
    return result?.error === 0;
  }

  protected override finish(message: string) {
    super.finish(message, 'PersonalAndChildInfo', 'PersonalHome');
  }

  /** Rows over a button, which can be pressed even while something is missing. */
  protected renderForm(rows: ReactNode, text: string, onPress: () => unknown, isReady = true) {
    return (
      <View style={styles.page}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
          contentContainerStyle={styles.rows}
        >
          {rows}
        </ScrollView>
        <Button
          text={text}
          color={isReady ? undefined : '#E8EAF1'}
          textStyle={!isReady && styles.notReady}
          style={styles.save}
          onPress={onPress}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_normal },
  /** The last row can be scrolled out from under the button. */
  rows: { paddingBottom: 108 },
  save: { position: 'absolute', left: 32, right: 32, bottom: 32 },
  notReady: { color: Variable.dark_grey },
});
