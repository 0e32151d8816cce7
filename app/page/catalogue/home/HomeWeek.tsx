/*
 * Draws the weekly block of the course home out of `home.weekly_forum`: a heading, an order button
 * while the user has no subscription, and at most two course cards. The button turns the `Toggle`
 * on, whose `show` callback writes the new state into the same `home` object that `renderArea`
 * reads. The heading leads to the whole repertoire, and a card opens its course.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { openCourse } from '@/common/util/courseEntry';
import { Toggle } from '@/common/util/Toggle';
import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { CoursePicture, Section, type SectionProps } from './Section';

/** The weekly lessons: the latest two, and a subscription to those that follow. */
export class HomeWeek extends Area<SectionProps> {
  /**
   * Here it is only ever turned on: the button is left out once `is_subscribe` is true, so the
   * messages can speak of subscribing alone.
   */
  private subscription = new Toggle({
    owner: this,
    send: () => {
      const type = this.props.home.weekly_forum?.repertoire_id;
      return this.submit('/newhome/subscribe', { source: 1, type });
    },
    show: (isSubscribed) => {
      const { weekly_forum } = this.props.home;
      // Changes the record in the props itself, not a copy, so the next `renderArea` leaves out
      // the button.
      if (weekly_forum) weekly_forum.is_subscribe = isSubscribed;
      this.showMsg('订阅成功');
    },
    refused: '订阅失败',
  });

  override renderArea() {
    const forum = this.props.home.weekly_forum;
    // An empty list counts like a missing one, so no heading stands above an empty card.
    if (!forum?.is_show || !forum.list?.length) return null;
    const { repertoire_name: title, repertoire_id: repertoireID } = forum;
    return (
      <Section
        title={title}
        button={forum.is_subscribe ? null : this.renderOrderButton()}
        onPressAll={() => this.naviTo('Repertoire', { title, repertoireID })}
      >
        <View style={styles.card}>{forum.list.slice(0, 2).map(this.renderItem)}</View>
      </Section>
    );
  }

  private renderOrderButton() {
    return (
      <Button
        text="订阅"
        small
        outlined
        style={styles.order}
        textStyle={styles.orderText}
        onPress={() => this.subscription.turn(true)}
      />
    );
  }

  private renderItem = ({ id, name, thumb }: { id: number; name: string; thumb: string }) => (
    <TouchableOpacity
      key={id}
      style={{ width: WIDTH }}
      activeOpacity={0.8}
      accessibilityRole="button"
      onPress={() => openCourse({ id }, { isHideAge: true })}
    >
      <CoursePicture thumb={thumb} width={WIDTH} height={HEIGHT} />
      <Image source={Images.icon_videoplay} style={styles.play} />
      <Text style={styles.name} numberOfLines={2}>
        {name}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * The 67 are two margins of 16, two paddings of 12 and the gap of 11. A screen 375 wide gives (375
 * - 67) / 2 = 154 for a card.
 */
const WIDTH = (Variable.wWdith - 67) / 2;
const HEIGHT = (WIDTH * 94) / 154;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 11,
    marginHorizontal: 16,
    padding: 12,
    borderRadius: 12,
    backgroundColor: Variable.white,
    boxShadow: '0 2px 12px rgba(0,0,0,0.07)',
  },
  order: { height: 22, paddingHorizontal: 10 },
  orderText: { fontSize: Variable.font11 },
  play: { position: 'absolute', left: 8, top: HEIGHT - 32, width: 24, height: 24 },
  name: {
    marginTop: 8,
    fontSize: Variable.font14,
    lineHeight: 20,
    color: Variable.black_five,
  },
});
