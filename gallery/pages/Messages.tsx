/*
 * Shows toasts in three places and two alerts, each at the press of a button. One mounted Toast
 * serves all the toasts through its ref, with the place passed at each call, while alerts come
 * from a plain function and need no element on the page. Agreeing to the question leads from an
 * alert on to a toast.
 */
import { Component, createRef } from 'react';
import { Button, StyleSheet, View } from 'react-native';

import { alert } from '@/platform/alert';
import { Toast, type ToastPlace } from '@/platform/Toast';

/**
 * Shared by the first button and the answer to the question, so both toasts appear at the same
 * height.
 */
const bottom: ToastPlace = { position: 'bottom', offset: 120 };
const places: Record<string, ToastPlace> = {
  'Toast at the bottom': bottom,
  'Toast in the centre': { position: 'center', offset: 0 },
  'Toast at the top': { position: 'top', offset: 24 },
};

/** What the phone itself says to the user. */
export default class Messages extends Component {
  private toast = createRef<Toast>();

  /**
   * The cancelling button has no handler, so only the agreeing one leads to a toast.
   */
  private ask = () =>
    alert('权限通知', '是否允许“Venlora”获取您的位置，为您提供精准的咨询师推荐', [
      { text: '取消', style: 'cancel' },
      {
        text: '同意',
        onPress: () => this.toast.current?.show('已同意', { ...bottom, duration: 2000 }),
      },
    ]);

  override render() {
    return (
      <View style={styles.page}>
        {Object.entries(places).map(([title, place]) => (
          <Button
            key={title}
            title={title}
            onPress={() =>
              this.toast.current?.show('无法连接到服务器，请稍后再试', { ...place, duration: 2000 })
            }
          />
        ))}
        <Button title="Question" onPress={this.ask} />
        <Button title="Notice" onPress={() => alert('提示', '内容已保存')} />
        <Toast ref={this.toast} />
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, padding: 20, gap: 12 } });
