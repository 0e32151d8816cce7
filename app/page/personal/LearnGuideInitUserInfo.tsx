/*
 * Collects the parent's relation to the child and the child's sex and birthday, then saves them in
 * two requests, the parent first. `modifyData` holds the answers and every pill draws its state
 * from there. `savedParent` remembers what the first request stored, so a press after a failed
 * second request doesn't repeat it. Skipping and saving both end in `done`, which either calls the
 * callback or closes the screen.
 */
import {
  Image,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ImageSourcePropType,
} from 'react-native';

import { Relation } from '@/common/util/Relation';
import { SelectPicker } from '@/common/widgets/forms/SelectPicker';
import { BirthRow } from '@/common/widgets/forms/WheelRows';
import { Button } from '@/common/widgets/parts/Button';
import { Page } from '@/core/Page';
import { AgeGroup } from '@/core/stores/AgeGroup';
import { LoginState } from '@/core/stores/LoginState';
import { Variable } from '@/design/Variable';

import { FormPage } from './form/FormPage';
import { childPicture, sexText } from './rules';

type Params = {
  /** The form was skipped or saved. Without it, the form is a screen of its own and closes. */
  onNavCourse?: () => void;
  /** Shown until a birthday is chosen. */
  birth?: string;
};

type Answers = {
  /** Who the parent is to the child: a place in `Relation.RELATION_ARRAY`, counted from 1. */
  paramParent: number;
  /**
   * Missing until a pill is pressed, whereas the parent starts with an answer.
   */
  paramSex?: number;
  paramBirth: string;
};

/**
 * A place in `RELATION_ARRAY`, counted from 1. The third pill shows its name while one of the
 * first two relations is chosen.
 */
const OTHER = 7;

/** Asks who the parent is to the child and about the child, before another screen goes on. */
export class LearnGuideInitUserInfo extends FormPage<Answers, Params> {
  static override navigationOptions = Page.NoneNaviHeader();

  protected override modifyData: Answers = { paramParent: 2, paramBirth: '' };
  /** What the service knows already, so that a second try goes on with the child. */
  private savedParent?: number;

  /**
   * Skipping comes straight here, with nothing sent and the age group untouched.
   */
  private done = () => {
    if (this.param.onNavCourse) this.param.onNavCourse();
    else this.closeScreen();
  };

  private onPressSubmitBtn = async () => {
    // A visitor is asked to log in before anything is checked or sent; the answers stay in the
    // form.
    if (LoginState.getVisitorState()) {
      this.showLogin();
      return;
    }
    const { paramParent, paramSex, paramBirth } = this.modifyData;
    // The button only looks paler while an answer is missing and can still be pressed, so the
    // press has to be ignored here.
    if (!paramSex || !paramBirth) return;
    // `savedParent` is undefined at first, so the first press sends the parent. If 1 was saved,
    // the child failed and the parent then switches to 2, the values differ and the parent is sent
    // again.
    if (this.savedParent !== paramParent) {
      const { result } = await this.submit('/personal/self', { sex: paramParent });
      if (result?.error !== 0) return;
      // Noted before the child is sent, and only after a success, so a failed child upload doesn't
      // lose it.
      this.savedParent = paramParent;
    }
    // Here `sex` is the child's and `psex` the relation, while the request above carries the
    // relation as `sex`. A father with a boy sends sex 1 there, then sex 1 and psex 1 here.
    const child = { action: 'add', sex: paramSex, birth: paramBirth, psex: paramParent };
    const { result } = await this.upload('/personal/child', child);
    if (result?.error !== 0) return;
    // Waits until the child is accepted, so a failed upload doesn't change the age group.
    AgeGroup.updateAgeGroup(paramBirth, 'birth');
    this.done();
  };

  /**
   * `param.birth` only serves as the hint of the birthday row. It doesn't count as an answer:
   * `paramBirth` stays empty until a day is confirmed on the wheel.
   */
  override renderPage() {
    const { paramParent, paramSex, paramBirth } = this.modifyData;
    const chooseParent = (relation: number) => this.change({ paramParent: relation });
    return (
      <View style={styles.page}>
        <View style={styles.heading}>
          <Text style={styles.title}>请您完善以下信息</Text>
          <TouchableOpacity hitSlop={12} accessibilityRole="button" onPress={this.done}>
            <Text style={styles.skip}>跳过</Text>
          </TouchableOpacity>
        </View>
        <Text style={styles.line}>方便我们更好的为您推荐内容</Text>
        <Text style={styles.label}>你是孩子的</Text>
        <View style={styles.pills}>
          {[1, 2].map((relation) => (
            <Pill
              key={relation}
              text={Relation.RELATION_ARRAY[relation - 1]!}
              isChosen={paramParent === relation}
              onPress={() => chooseParent(relation)}
            />
          ))}
          <OtherRelation value={paramParent} onChoose={chooseParent} />
        </View>
        <Text style={styles.label}>孩子性别</Text>
        <View style={styles.pills}>
          {[1, 2].map((sex) => (
            <Pill
              key={sex}
              picture={childPicture(sex)}
              text={sexText(sex)}
              isChosen={paramSex === sex}
              onPress={() => this.change({ paramSex: sex })}
            />
          ))}
        </View>
        <View style={styles.birth}>
          <BirthRow
            label="出生日期"
            hint={this.param.birth || '请选择'}
            value={paramBirth}
            format="YYYY-MM-DD"
            onChoose={(day) => this.change({ paramBirth: day })}
          />
        </View>
        <Button
          text="开启成长之旅"
          color={paramSex && paramBirth ? Variable.clear_blue_two : 'rgb(158,204,254)'}
          style={styles.button}
          onPress={this.onPressSubmitBtn}
        />
      </View>
    );
  }
}

type PillProps = {
  text: string;
  picture?: ImageSourcePropType;
  isChosen: boolean;
  onPress: () => void;
};

/**
 * Keeps no state of its own: `isChosen` comes from the form's answers, and a press only reports
 * back. The pills of a row share its width evenly through `flex: 1`.
 */
function Pill({ text, picture, isChosen, onPress }: PillProps) {
  return (
    <TouchableOpacity
      style={[styles.pill, isChosen && styles.chosen]}
      activeOpacity={0.8}
      accessibilityRole="radio"
      aria-checked={isChosen}
      onPress={onPress}
    >
      {picture && <Image source={picture} style={styles.picture} />}
      <Text style={[styles.pillText, isChosen && styles.chosenText]}>{text}</Text>
    </TouchableOpacity>
  );
}

/** Grandparents and others are found on the wheel. */
class OtherRelation extends SelectPicker<{ value: number; onChoose: (relation: number) => void }> {
  /**
   * Places 1 and 2 have pills of their own, so any higher one belongs to this pill.
   */
  private isChosen = () => this.props.value > 2;
  /**
   * Turns a place counted from 1 into an index: value 4 reads index 3, while value 2 falls back to
   * `OTHER` and reads index 6.
   */
  private name = () => Relation.RELATION_ARRAY[(this.isChosen() ? this.props.value : OTHER) - 1]!;

  override getData() {
    return Relation.INIT_RELATION_ARRAY;
  }

  override getSelectVal() {
    return [this.name()];
  }

  override onConfirm([name = '']: string[]) {
    // The wheel gives back a name, not a place. Each name in `INIT_RELATION_ARRAY` must therefore
    // also stand in `RELATION_ARRAY`: an unknown one gives -1 + 1 = 0, which marks no pill as
    // chosen.
    this.props.onChoose(Relation.RELATION_ARRAY.indexOf(name) + 1);
  }

  override renderBody() {
    return <Pill text={this.name()} isChosen={this.isChosen()} onPress={() => this.show()} />;
  }
}

/**
 * The radii of the pills and the button are half their heights, 20 of 40 and 24.5 of 49, which
 * makes their ends round. Changing a height means changing its radius too.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 75, backgroundColor: Variable.white_two },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 24,
  },
  title: { fontSize: Variable.font22, fontWeight: '600', color: Variable.black_five },
  skip: { fontSize: Variable.font14, color: Variable.grey },
  line: {
    marginTop: 8,
    marginHorizontal: 24,
    fontSize: Variable.font13,
    color: Variable.basalt_grey,
  },
  label: {
    marginTop: 28,
    marginHorizontal: 24,
    fontSize: Variable.font15,
    color: Variable.black_five,
  },
  pills: { flexDirection: 'row', gap: 12, marginTop: 12, marginHorizontal: 24 },
  pill: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 40,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: '#EDEDED',
    backgroundColor: '#FAFAFA',
  },
  chosen: { borderColor: Variable.pig_pink, backgroundColor: 'rgb(255,239,235)' },
  picture: { width: 22, height: 22 },
  pillText: { fontSize: Variable.font14, color: Variable.black_two },
  chosenText: { color: 'rgb(230,108,112)' },
  birth: { marginTop: 28 },
  button: { marginTop: 40, marginHorizontal: 24, height: 49, borderRadius: 24.5 },
});
