import { createRef, type RefObject } from 'react';
import { StyleSheet, Text, TextInput, TouchableOpacity, View } from 'react-native';

import { AlertModal, type AlertModalProps } from '@/common/widgets/AlertModal';
import { Blur } from '@/common/widgets/Blur';
import { DropDown } from '@/common/widgets/DropDown';
import { LoadingFull } from '@/common/widgets/LoadingFull';
import { Popup } from '@/common/widgets/Popup';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { WheelPicker } from '@/platform/WheelPicker';
import { AppToast } from '@/root/overlays/AppToast';

const LONG = '孩子每天写作业都要拖到很晚，家长该怎么办？'.repeat(6);

const CHOICES = ['爸爸', '妈妈', '其他'];

/** With nothing changed: inside its owner, from the bottom. */
class Plain extends Popup {
  override renderBody() {
    return (
      <View style={styles.middle}>
        <Text>默认弹窗</Text>
        <TextInput style={styles.input} placeholder="输入框" />
      </View>
    );
  }
}

class Sheet extends Popup {
  override selfProps() {
    return {
      ...super.selfProps(),
      coverScreen: true,
      backdropOpacity: 0.6,
      backdropPressToClose: true,
      swipeToClose: true,
      style: { height: 260, backgroundColor: '#fff' },
    };
  }

  override renderHeader() {
    return null;
  }

  override renderBody() {
    return (
      <View style={styles.sheet}>
        <Text>点击空白处或向下滑动关闭</Text>
        <TextInput style={styles.input} placeholder="键盘弹出时仍然可见" />
        <DropDown data={CHOICES.map((name, id) => ({ id, name }))} defValue="下拉列表" />
        <Text onPress={() => WheelPicker.open({ columns: () => [CHOICES], selected: [] })}>
          滚轮
        </Text>
      </View>
    );
  }
}

class Poster extends Popup {
  override selfProps() {
    return {
      ...super.selfProps(),
      coverScreen: true,
      position: 'top' as const,
      style: { backgroundColor: 'transparent' },
    };
  }

  override renderBody() {
    return (
      <View style={styles.middle}>
        <Blur blurType="dark" parent={this} />
        <Text style={styles.white}>模糊背景</Text>
      </View>
    );
  }
}

const Notice = ({
  notice,
  ...props
}: AlertModalProps & { notice: RefObject<AlertModal | null> }) => (
  <AlertModal
    ref={notice}
    leftText="关闭"
    rightText="立即查看"
    onLeftPress={() => notice.current?.hide()}
    onRightPress={() => notice.current?.showMsg('提示显示在弹窗之上')}
    {...props}
  />
);

export default class Popups extends Area {
  private shown = {
    默认: createRef<Plain>(),
    底部面板: createRef<Sheet>(),
    海报: createRef<Poster>(),
    等待: createRef<LoadingFull>(),
  };
  private notices = {
    通知: createRef<AlertModal>(),
    白色标题: createRef<AlertModal>(),
    长文本: createRef<AlertModal>(),
  };

  override renderArea() {
    return (
      <View style={styles.page}>
        {Object.entries({ ...this.shown, ...this.notices }).map(([name, popup]) => (
          <TouchableOpacity key={name} onPress={() => popup.current?.show()}>
            <Text style={styles.button}>{name}</Text>
          </TouchableOpacity>
        ))}
        <Plain ref={this.shown.默认} />
        <Sheet ref={this.shown.底部面板} />
        <Poster ref={this.shown.海报} />
        <LoadingFull ref={this.shown.等待} />
        <Notice notice={this.notices.通知}>
          <Text style={styles.text}>赠送您的1天会员权益已生效</Text>
        </Notice>
        <Notice notice={this.notices.白色标题} whiteBg headerText="提示" rightColor="#2d93fe">
          <Text style={styles.text}>白色标题栏</Text>
        </Notice>
        <Notice notice={this.notices.长文本} headerText={LONG.slice(0, 21)}>
          <Text style={styles.text}>{LONG}</Text>
        </Notice>
        <AppToast />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 24, gap: 16, backgroundColor: Variable.white },
  button: { fontSize: 17, padding: 8, backgroundColor: Variable.white_two },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  sheet: { flex: 1, padding: 24, gap: 24 },
  input: { width: 260, borderWidth: 1, borderColor: Variable.light_grey, padding: 10 },
  white: { color: Variable.white, fontSize: 20 },
  text: { padding: 24, textAlign: 'center', fontSize: 16, backgroundColor: Variable.white },
});
