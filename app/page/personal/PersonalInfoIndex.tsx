/*
 * Loads the profile, copies it into `modifyData` and lets each row change one field of that copy.
 * The loaded `data` stays as the measure of what has changed: submitting without a difference only
 * leads back, and otherwise the fields are uploaded and the reply goes to the inherited `finish`.
 */
import { pause } from '@/common/util/pause';
import { Relation } from '@/common/util/Relation';
import { AddressRow, BirthRow, OptionRow } from '@/common/widgets/forms/WheelRows';
import { Page } from '@/core/Page';
import type { Params } from '@/core/types';
import type { UploadFile } from '@/core/UploadFile';
import { Images } from '@/res/images';

import { AvatarRow } from './form/AvatarRow';
import { FormPage } from './form/FormPage';
import { NickNameRow } from './form/NickNameRow';
import type { UserProfile } from './records';

type Edited = Omit<UserProfile, 'avatar'> & { avatar: string | UploadFile };

/**
 * The ids are places counted from 1, so the first relation has id 1 and the second 2. Reordering
 * the array would change what a stored number means.
 */
const RELATIONS = Relation.RELATION_ARRAY.map((name, place) => ({ name, id: place + 1 }));

/** The parent's own profile. */
export class PersonalInfoIndex extends FormPage<Edited, Params, UserProfile> {
  static override navigationOptions = Page.SubNaviHeader('编辑我的信息');

  override loadRemoteData() {
    return {
      req: this.query<UserProfile>('/personal/info'),
      need: true,
      // A copy, since a shared object would make every comparison with `data` come out equal after
      // a change in place. `void` keeps the assignment's value from being returned.
      callback: () => void (this.modifyData = { ...this.data }),
    };
  }

  protected override didMount() {
    this.noticePageRefresh('PersonalAndChildInfo');
  }

  private onSubmit = async () => {
    // Takes the keys of the edited copy, so a field the answer lacked is compared too once it has
    // been chosen.
    const fields = Object.keys(this.modifyData) as (keyof UserProfile)[];
    if (fields.every((field) => this.modifyData[field] === this.data[field])) {
      this.naviBack();
      return;
    }
    await pause(500);
    // Read after the wait, so changes made during those 500 ms are included.
    const { avatar, name, sex, loc, birth, industry, education } = this.modifyData;
    // All texts are sent, changed or not, but the picture only when it differs from the loaded
    // one; an unchanged address is left out.
    const picture = avatar === this.data.avatar ? {} : { avatar };
    const texts = { name, sex, loc, birth, industry, education };
    this.finish(await this.upload('/personal/self', { ...texts, ...picture }), '信息保存成功');
  };

  override renderPage() {
    const { avatar, name, sex, loc, birth, industry, education } = this.modifyData;
    // The address row gets a comma as separator while `loc` equals the loaded value and an empty
    // string once another is chosen. Choosing the loaded value again brings the comma back.
    return this.renderForm(
      <>
        <AvatarRow
          label="头像"
          avatar={avatar}
          substitute={Images.default_avatar}
          onPick={(picture) => this.change({ avatar: picture })}
        />
        <NickNameRow label="昵称" name={name} onChange={(typed) => this.change({ name: typed })} />
        <OptionRow
          label="我是孩子的"
          options={RELATIONS}
          value={sex}
          onChoose={(id) => this.change({ sex: id })}
        />
        <AddressRow
          label="我住在"
          value={loc}
          separator={loc === this.data.loc ? ',' : ''}
          onChoose={(code) => this.change({ loc: code })}
        />
        <BirthRow label="我的生日" value={birth} onChoose={(day) => this.change({ birth: day })} />
        <OptionRow
          label="我所在的行业"
          options={Relation.WORKID}
          value={industry}
          onChoose={(id) => this.change({ industry: id })}
        />
        <OptionRow
          label="我的学历"
          options={Relation.EDUCATIONID}
          value={education}
          onChoose={(id) => this.change({ education: id })}
        />
      </>,
      '保存',
      this.onSubmit,
    );
  }
}
