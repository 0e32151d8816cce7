/*
 * Draws the card an instructor sees after finishing the practice, under a heading that the
 * Instructor page passed as parent renders. The button and the text link each push another page.
 * Nothing is loaded or kept here, so the card changes only when its parent draws it again.
 */
import { ImageBackground, StyleSheet, Text } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { Instructor } from '../Instructor';

/** For instructors who have completed their practice: more questions to answer, and the credits so far. */
export class AnnualSurveyNew extends Area<{ parent: Instructor }> {
  onNaviCredits = (): void => this.naviToPush('AnnualSurvey');
  onPress = (): void => this.naviToPush('HelpAnswerHome');

  override renderArea() {
    return (
      <>
        {this.props.parent.renderHeading('指导师实践')}
        {this.renderContent()}
      </>
    );
  }

  protected renderContent() {
    return (
      <ImageBackground source={Images.annual_bg} style={styles.card}>
        <Text style={styles.text}>您已完成指导师实践</Text>
        {this.renderButton()}
        <Text style={styles.link} accessibilityRole="link" onPress={this.onNaviCredits}>
          查看历史实践积分记录
        </Text>
      </ImageBackground>
    );
  }

  protected renderButton() {
    return (
      <Button
        small
        text="查看更多父母问答"
        color={[Variable.light_oragge, Variable.dusty_orange]}
        style={styles.button}
        onPress={this.onPress}
      />
    );
  }
}

/**
 * Leaves 16 on either side. The card's height follows from this width in the ratio 343 to 184, so
 * the background picture keeps its shape: with a wWdith of 375 the card is 343 by 184, with 407 it
 * is 375 by about 201.
 */
const WIDTH = Variable.wWdith - 32;

const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    height: (WIDTH * 184) / 343,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 14,
  },
  text: {
    fontSize: Variable.font17,
    lineHeight: 24,
    fontWeight: '600',
    color: Variable.black_three,
  },
  button: { width: Variable.wWdith - 152, marginTop: 16 },
  link: {
    padding: 8,
    fontSize: Variable.font12,
    lineHeight: 18,
    color: Variable.basalt_grey,
  },
});
