/*
 * A floating picture button that leads to the page for asking a question. Each tap is logged
 * first, also that of a visitor, who is then shown the login instead of the page.
 */
import { Image, StyleSheet, TouchableOpacity } from 'react-native';

import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { LoginState } from '@/core/stores/LoginState';
import { Images } from '@/res/images';

/** Floats over a list of questions. */
export class AskButton extends Area {
  private ask = () => {
    GA.event('EVENT_CLICK_QA_ASK');
    if (LoginState.getVisitorState()) this.showLogin();
    else this.naviTo('AnswerAsk');
  };

  override renderArea() {
    return (
      <TouchableOpacity
        style={styles.button}
        activeOpacity={0.8}
        accessibilityRole="button"
        accessibilityLabel="我要提问"
        onPress={this.ask}
      >
        <Image source={Images.icon_aq_ask} style={styles.picture} />
      </TouchableOpacity>
    );
  }
}

/**
 * Placed against its parent, above the content and outside the layout, so it takes no room from
 * the list.
 */
const styles = StyleSheet.create({
  button: { position: 'absolute', right: 12, bottom: 60 },
  picture: { width: 46, height: 46 },
});
