/*
 * Puts the app's pop-ups on one page, with a button for each. The small subclasses override only
 * hooks such as title, buttons and body, and leave showing and hiding to their base classes. The
 * page mounts them all along with itself and keeps their refs in two maps whose keys are also the
 * button labels; a press looks up the ref and calls show.
 */
import { createRef, type RefObject } from 'react';
import { Image, ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';

import { DropDown } from '@/common/widgets/forms/DropDown';
import { Button } from '@/common/widgets/parts/Button';
import { AlertModal, type AlertModalProps } from '@/common/widgets/popups/AlertModal';
import { Blur } from '@/common/widgets/popups/Blur';
import { Dialog } from '@/common/widgets/popups/Dialog';
import { LoadingFull } from '@/common/widgets/popups/LoadingFull';
import { Popup } from '@/common/widgets/popups/Popup';
import { Sheet } from '@/common/widgets/popups/Sheet';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { WheelPicker } from '@/platform/WheelPicker';
import { Images } from '@/res/images';
import { AppToast } from '@/root/overlays/AppToast';

/**
 * One sentence of 21 characters repeated 24 times, 504 in all, enough to try how a body copes with
 * long text.
 */
const LONG = '孩子每天写作业都要拖到很晚，家长该怎么办？'.repeat(24);

/**
 * Used by both the drop-down list and the wheel in Choices.
 */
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

class Invitation extends Dialog {
  override title() {
    return '邀请另一位家长';
  }

  /**
   * The first button hides the dialog at once. The second returns a promise that stays pending for
   * two seconds and doesn't hide the dialog itself.
   */
  override buttons() {
    return [
      { text: '以后再说', outlined: true, onPress: () => this.hide() },
      { text: '发出邀请', onPress: () => new Promise((resolve) => setTimeout(resolve, 2000)) },
    ];
  }

  override renderBody() {
    return '一起看课程、记笔记，孩子的成长两个人都能看到。';
  }
}

class Illustrated extends Dialog {
  override buttons() {
    return [{ text: '立即升级', onPress: () => this.hide() }];
  }

  /**
   * The picture is 120 high with a top margin of -48, so it is drawn 48 higher than its place and
   * takes up only 72 in the layout.
   */
  override renderTop() {
    return <Image source={Images.pic_live_vip} style={styles.picture} />;
  }

  override renderBody() {
    return '图片可以露出卡片上沿';
  }
}

/**
 * Has a text field in the body, to see where the dialog goes when the keyboard opens.
 */
class Form extends Dialog {
  override title() {
    return '给孩子起个小名';
  }

  override buttons() {
    return [{ text: '保存', onPress: () => this.hide() }];
  }

  override renderBody() {
    return <TextInput style={styles.input} placeholder="键盘弹出时仍然可见" />;
  }
}

/**
 * Keeps the title and both buttons of Invitation, so the body is the only difference between the
 * two.
 */
class LongDialog extends Invitation {
  override renderBody() {
    return LONG;
  }
}

class Choices extends Sheet {
  override title() {
    return '谁在陪孩子学习';
  }

  override buttons() {
    return [{ text: '确定', onPress: () => this.hide() }];
  }

  /**
   * The list needs objects, so the names get their index as id: 0, 1 and 2. The wheel takes the
   * bare names as its single column and starts with nothing selected. Both open from inside a
   * sheet that is itself a pop-up.
   */
  override renderBody() {
    return (
      <View style={styles.form}>
        <DropDown data={CHOICES.map((name, id) => ({ id, name }))} defValue="下拉列表" />
        <Text onPress={() => WheelPicker.open({ columns: () => [CHOICES], selected: [] })}>
          滚轮
        </Text>
        <TextInput style={styles.input} placeholder="键盘弹出时仍然可见" />
      </View>
    );
  }
}

/**
 * Overrides no buttons, so those of the base class stand.
 */
class LongSheet extends Sheet {
  override title() {
    return '活动规则';
  }

  override renderBody() {
    return LONG;
  }
}

class Poster extends Popup {
  /**
   * The base props are spread first so that the ones below win. The spread is shallow: style
   * replaces the base's style as a whole and isn't merged with it.
   */
  override selfProps() {
    return {
      ...super.selfProps(),
      coverScreen: true,
      position: 'top' as const,
      style: { backgroundColor: 'transparent' },
    };
  }

  /**
   * The blur gets the pop-up itself as its parent, and the text comes after it so that it is drawn
   * on top.
   */
  override renderBody() {
    return (
      <View style={styles.middle}>
        <Blur blurType="dark" parent={this} />
        <Text style={styles.white}>模糊背景</Text>
      </View>
    );
  }
}

class Broken extends Popup {
  /**
   * Throws whenever the body is drawn. An error that escapes a render unmounts everything up to
   * the nearest error boundary, so this one shows how far a failing pop-up reaches.
   */
  override renderBody(): never {
    throw new Error('A pop-up that can’t be drawn');
  }
}

/**
 * The ref comes as an ordinary prop because the handlers need it as well as the modal. The other
 * props are spread last, so a caller can replace any default, and the children travel with them.
 * The left button closes the notice; the right one only shows a message and leaves it open.
 */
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

/** Every kind of pop-up; each button opens one. */
export default class Popups extends Area {
  /**
   * The keys are the labels of the buttons, so renaming one means changing its use in renderArea
   * too.
   */
  private shown = {
    对话框: createRef<Invitation>(),
    有插图的对话框: createRef<Illustrated>(),
    有输入框的对话框: createRef<Form>(),
    很长的对话框: createRef<LongDialog>(),
    底部面板: createRef<Choices>(),
    很长的面板: createRef<LongSheet>(),
    等待: createRef<LoadingFull>(),
    默认: createRef<Plain>(),
    海报: createRef<Poster>(),
    画不出来的弹窗: createRef<Broken>(),
  };
  /**
   * Kept apart from the others because these refs are handed to Notice as a prop. A label must not
   * occur in both maps: when they are merged, the later ref would replace this one.
   */
  private notices = {
    通知: createRef<AlertModal>(),
    白色标题: createRef<AlertModal>(),
    很长的通知: createRef<AlertModal>(),
  };

  /**
   * The pop-ups stand beside the scrolling list and not in it, so they don't scroll away with the
   * buttons. The toast comes last, which draws it over its siblings where they overlap. The third
   * notice has the first 21 characters of LONG as its header, which is exactly one sentence.
   */
  override renderArea() {
    return (
      <View style={styles.fill}>
        <ScrollView contentContainerStyle={styles.page}>
          {Object.entries({ ...this.notices, ...this.shown }).map(([name, popup]) => (
            <Button key={name} small outlined text={name} onPress={() => popup.current?.show()} />
          ))}
        </ScrollView>
        <Invitation ref={this.shown.对话框} />
        <Illustrated ref={this.shown.有插图的对话框} />
        <Form ref={this.shown.有输入框的对话框} />
        <LongDialog ref={this.shown.很长的对话框} />
        <Choices ref={this.shown.底部面板} />
        <LongSheet ref={this.shown.很长的面板} />
        <LoadingFull ref={this.shown.等待} />
        <Plain ref={this.shown.默认} />
        <Poster ref={this.shown.海报} />
        <Broken ref={this.shown.画不出来的弹窗} />
        <Notice notice={this.notices.通知}>赠送您的1天会员权益已生效</Notice>
        <Notice notice={this.notices.白色标题} whiteBg headerText="提示" rightColor="#2d93fe">
          {'白色标题栏\n两行文字'}
        </Notice>
        <Notice notice={this.notices.很长的通知} headerText={LONG.slice(0, 21)}>
          {LONG}
        </Notice>
        <AppToast />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: Variable.white },
  page: { flexDirection: 'row', flexWrap: 'wrap', padding: 24, gap: 12 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  form: { gap: 20 },
  picture: { alignSelf: 'center', width: 180, height: 120, marginTop: -48 },
  input: { borderWidth: 1, borderRadius: 8, borderColor: Variable.light_grey, padding: 12 },
  white: { color: Variable.white, fontSize: 20 },
});
