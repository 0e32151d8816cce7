/*
 * Builds one form for two tasks, editing when the child passed in has an id and adding otherwise.
 * The rows write through `change` into `modifyData`, while `opened` keeps the values from the
 * start; comparing the two tells whether there is anything to save or to ask about on leaving.
 * Submitting uploads the fields and leaves the reply to the inherited `finish`.
 */
import { pause } from '@/common/util/pause';
import { BirthRow, OptionRow } from '@/common/widgets/forms/WheelRows';
import { Page } from '@/core/Page';
import { UploadFile } from '@/core/UploadFile';
import { alert } from '@/platform/alert';
import { Images } from '@/res/images';

import { AvatarRow } from './form/AvatarRow';
import { FormPage } from './form/FormPage';
import { NickNameRow } from './form/NickNameRow';
import type { ChildInfo } from './records';
import { childPicture } from './rules';

type Params = {
  /** The child to edit; one without an id is a new one. */
  child?: Partial<ChildInfo>;
};

type Edited = { name: string; sex?: number; birth: string; avatar: string | UploadFile };

const SEXES = [
  { name: '男', id: 1 },
  { name: '女', id: 2 },
];

/** Adds a child or edits one. */
export class PersonalChildInfo extends FormPage<Edited, Params> {
  static override navigationOptions = Page.ChildInfoNaviHeader('');

  /**
   * These fields are set in the order written: `isEdit` and `opened` read `child`, and
   * `modifyData` copies `opened`, so none may move above what it reads.
   */
  private child = this.param.child ?? {};
  private isEdit = Boolean(this.child.id);
  private opened: Edited = {
    name: this.child.name ?? '',
    sex: this.child.sex,
    birth: this.child.birth ?? '',
    avatar: this.child.avatar ?? '',
  };
  protected override modifyData = { ...this.opened };

  protected override didMount() {
    this.setHeader({ title: this.isEdit ? '编辑孩子信息' : '添加孩子' });
    this.noticePageRefresh('PersonalAndChildInfo');
    this.listenBack(this.onBack);
  }

  /**
   * Compares by strict equality, so a value typed back to what it was counts as unchanged, while a
   * newly picked picture, being an object, differs from the address string.
   */
  private hasChanged() {
    const fields = Object.keys(this.modifyData) as (keyof Edited)[];
    return fields.some((field) => this.modifyData[field] !== this.opened[field]);
  }

  /**
   * An edit needs a difference; a new child needs name, sex and birthday, but no picture. The ids
   * in `SEXES` start at 1, so a chosen sex is never falsy.
   */
  private isReady() {
    const { name, sex, birth } = this.modifyData;
    return this.isEdit ? this.hasChanged() : Boolean(name && sex && birth);
  }

  /**
   * Gives true once it has put the question, and false when there is nothing to ask. A new child
   * is left without asking, even when half filled in.
   */
  private onBack = () => {
    if (!this.isEdit || !this.hasChanged()) return false;
    alert(
      '',
      '您修改的信息尚未保存，是否确认放弃？',
      [
        { text: '取消', style: 'cancel' },
        { text: '确认', onPress: () => this.closeScreen() },
      ],
      { dismissable: false },
    );
    return true;
  };

  private onSubmit = async () => {
    if (!this.isReady()) {
      if (this.isEdit) this.naviBack();
      else this.showMsg('完善孩子的信息即可成功添加');
      return;
    }
    await pause(300);
    // Read after the wait, so a change made during those 300 ms is sent too. The picture is split
    // off because only a new `UploadFile` is uploaded; an address string is left out.
    const { avatar, ...texts } = this.modifyData;
    const reply = await this.upload('/personal/child', {
      id: this.child.id ?? '',
      ...texts,
      action: this.isEdit ? 'update' : 'add',
      ...(avatar instanceof UploadFile && { avatar }),
    });
    this.finish(reply, this.isEdit ? '信息保存成功' : '添加成功');
  };

  override renderPage() {
    const { name, sex, birth, avatar } = this.modifyData;
    // The last argument stays true throughout an edit, where tapping with nothing changed simply
    // leads back.
    return this.renderForm(
      <>
        <AvatarRow
          label="添加孩子头像"
          avatar={avatar}
          substitute={sex ? childPicture(sex) : Images.default_avatar}
          onPick={(picture) => this.change({ avatar: picture })}
        />
        <NickNameRow
          label="孩子昵称"
          name={name}
          onChange={(typed) => this.change({ name: typed })}
        />
        <OptionRow
          label="孩子性别"
          hint="请选择"
          options={SEXES}
          value={sex}
          onChoose={(id) => this.change({ sex: id })}
        />
        <BirthRow
          label="孩子生日"
          hint="请选择"
          value={birth}
          onChoose={(day) => this.change({ birth: day })}
        />
      </>,
      this.isEdit ? '保存' : '完成',
      this.onSubmit,
      this.isEdit || this.isReady(),
    );
  }
}
