import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PostFields } from '@/common/widgets/forms/PostFields';
import { Button } from '@/common/widgets/parts/Button';
import { Page } from '@/core/Page';
import type { Params, ResponseEnvelope } from '@/core/types';
import { Variable } from '@/design/Variable';

/** A form about the parent or a child. */
export class FormPage<
  Edited extends object,
  Param extends object = Params,
  Data = unknown,
> extends Page<Param, Data> {
  private fields = createRef<PostFields>();
  /** What the form shows, with all that the user has changed. */
  protected modifyData = {} as Edited;
  private isTouched = false;

  override get hasBegun() {
    return this.isTouched;
  }

  protected change(changed: Partial<Edited>) {
    Object.assign(this.modifyData, changed);
    this.isTouched = true;
    this._refresh();
  }

  protected override finish(reply: ResponseEnvelope, message: string) {
    super.finish(reply, message, 'PersonalAndChildInfo', 'PersonalHome');
  }

  /** Rows over a button, which can be pressed even while something is missing. */
  protected renderForm(
    rows: ReactNode,
    text: string,
    onPress: () => Promise<void>,
    isReady = true,
  ) {
    return (
      <View style={styles.page}>
        <PostFields ref={this.fields} contentContainerStyle={styles.rows}>
          {rows}
        </PostFields>
        <Button
          text={text}
          color={isReady ? undefined : '#E8EAF1'}
          textStyle={!isReady && styles.notReady}
          style={styles.save}
          onPress={() => this.fields.current?.send(onPress)}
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
