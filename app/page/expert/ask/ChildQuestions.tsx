/*
 * Renders the questions for a child's sex, birthday and learning stage from the answers it is
 * given, and reports each choice as a partial change through onAnswer. It keeps no answers of its
 * own, so a choice shows only once the owner has merged the change and passed the new answers
 * down. Choosing a stage also resets the answers that hang on it.
 */
import { StyleSheet, View } from 'react-native';

import { Relation } from '@/common/util/Relation';
import { BirthRow, OptionRow } from '@/common/widgets/forms/WheelRows';
import { Area } from '@/core/Area';

import { cardStyle } from './cardStyle';
import { ChoiceRow } from './ChoiceRow';
import { QuestionTitle } from './QuestionTitle';
import type { TenAnswers } from './rules';

/**
 * The id is what answers.sex holds, and tenQuestions passes it on unchanged.
 */
const SEXES = [
  { name: '男', id: 1 },
  { name: '女', id: 2 },
];
/** The classes of each stage; the youngest are in none. */
const CLASSES = [undefined, Relation.CHILD_STAGE_SUMMARYID1, Relation.CHILD_STAGE_SUMMARYID2];

type Props = { answers: TenAnswers; onAnswer: (change: Partial<TenAnswers>) => void };

/** The first three questions: whom it is about. */
export class ChildQuestions extends Area<Props> {
  /** The tags of question 5 go by the stage. */
  private onStage = (childStage: number) =>
    this.props.onAnswer({ childStage, childStageSummary: 0, tag_ids: '' });

  /**
   * The class row stands under the chosen stage alone, and only if CLASSES has a list at that
   * stage's id: id 0 finds undefined there and gets no row. A class of 0 is handed over as
   * undefined, since 0 stands for none.
   */
  override renderArea() {
    const { answers, onAnswer } = this.props;
    const { sex, birth, childStage, childStageSummary } = answers;
    return (
      <>
        <QuestionTitle title="01. 孩子性别" />
        <View style={cardStyle}>
          {SEXES.map(({ name, id }) => (
            <ChoiceRow
              key={id}
              name={name}
              isChosen={id === sex}
              onPress={() => onAnswer({ sex: id })}
            />
          ))}
        </View>
        <QuestionTitle title="02. 孩子出生日期" />
        <View style={[cardStyle, styles.wheel]}>
          <BirthRow
            parent={this}
            hint="点击选择"
            showSeparator={false}
            format="YYYY.MM.DD"
            value={birth}
            onChoose={(day) => onAnswer({ birth: day })}
          />
        </View>
        <QuestionTitle title="03. 孩子的学习阶段（单选）" />
        <View style={cardStyle}>
          {Relation.CHILD_STAGE.map(({ name, id }) => (
            <View key={id}>
              <ChoiceRow
                name={name}
                isChosen={id === childStage}
                onPress={() => this.onStage(id)}
              />
              {id === childStage && CLASSES[id] && (
                <OptionRow
                  parent={this}
                  hint="请选择具体阶段"
                  options={CLASSES[id]}
                  value={childStageSummary || undefined}
                  onChoose={(one) => onAnswer({ childStageSummary: one })}
                />
              )}
            </View>
          ))}
        </View>
      </>
    );
  }
}

/**
 * Listed after cardStyle, so its 0 replaces the card's side padding of 16.
 */
const styles = StyleSheet.create({ wheel: { paddingHorizontal: 0, overflow: 'hidden' } });
