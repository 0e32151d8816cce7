/*
 * Lists the professional trainings as cards, joining a fixed table with the reply of the service.
 * The table gives the wording, the icon and the target page, and its track key picks the matching
 * entry of the reply. From that entry renderItem decides whether there is a card at all, and
 * whether a press leads to the centre or to the web page that introduces the training.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import type { TrainingCentre } from '@/common/util/trainingCentre';
import { COURSE_PHONE } from '@/core/AppConfig';
import { Page } from '@/core/Page';
import type { Params } from '@/core/types';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { EducatorTracks, Track } from './records';

/**
 * A row ties two outside names together: track has to be a key of the reply, and centre the page
 * that naviToPush opens. The row with 'advisory', for example, leads to 'CounselorHome'.
 */
type Profession = {
  title: string;
  slogan: string;
  icon: keyof typeof Images;
  track: keyof EducatorTracks;
  centre: TrainingCentre;
};

/**
 * The cards appear in the order of these rows, whatever the order of the reply.
 */
const PROFESSIONS: Profession[] = [
  {
    title: '家庭教育指导师',
    slogan: '开启家庭教育职业之路',
    icon: 'trainer_instructor_icon',
    track: 'instructor',
    centre: 'Instructor',
  },
  {
    title: '家庭教育培训师',
    slogan: '做家庭教育的点亮者',
    icon: 'trainer_icon',
    track: 'trainer',
    centre: 'TrainerHome',
  },
  {
    title: '家庭教育咨询师',
    slogan: '做无助家庭的引路者',
    icon: 'icon_consultant',
    track: 'advisory',
    centre: 'CounselorHome',
  },
];

/** The three professional trainings: the centres of those that the user is in, else what they are about. */
export class EducatorHome extends Page<Params, EducatorTracks> {
  static override navigationOptions = Page.SubNaviHeader('教育者中心');

  override loadRemoteData() {
    // renderItem indexes this.data without a null check, so the reply has to be there before the
    // page draws.
    return { req: this.query<EducatorTracks>('/qanda/educator'), need: true };
  }

  onNaviDetail({ centre }: Profession): void {
    this.naviToPush(centre);
  }

  onNaviIntro({ link }: Track): void {
    this.naviToPush('Browser', { url: link });
  }

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        {PROFESSIONS.map(this.renderItem)}
        <Text style={styles.phone}>{`课程咨询电话：${COURSE_PHONE}`}</Text>
      </ScrollView>
    );
  }

  /** A training that the service doesn't speak of isn't offered. */
  protected renderItem = (profession: Profession) => {
    // renderItem is an arrow field because map gets the bare function; a plain method would lose
    // `this` and fail at this.data.
    const { title, icon, track: name } = profession;
    const track = this.data[name];
    if (!track) return null;
    return (
      <TouchableOpacity
        key={name}
        activeOpacity={0.7}
        accessibilityRole="button"
        onPress={() => (track.has ? this.onNaviDetail(profession) : this.onNaviIntro(track))}
      >
        <LinearGradient
          colors={['#FFF3E8', '#FFFBF7']}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.card}
        >
          <Image source={Images[icon]} style={styles.icon} />
          <View style={styles.texts}>
            <Text style={styles.title}>{title}</Text>
            {this.renderButton(profession, track)}
          </View>
        </LinearGradient>
      </TouchableOpacity>
    );
  };

  /**
   * Draws no button of its own, since the whole card takes the press. The label follows the same
   * `has` that onPress in renderItem tests, so the two have to change together: true reads 进入 and
   * opens the centre, false reads 查看介绍 and opens the link.
   */
  protected renderButton({ slogan }: Profession, { has }: Track) {
    return (
      <View style={styles.line}>
        <Text style={styles.slogan}>{slogan}</Text>
        <Text style={has ? styles.enter : styles.intro}>{has ? '进入' : '查看介绍 >'}</Text>
      </View>
    );
  }
}

/**
 * The content grows to fill the page, which lets marginTop 'auto' push the phone line to the
 * bottom; when the cards need more room, the line just follows them. The radius of 48 is more than
 * half the height of 95, so the cards end in half circles.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  content: { flexGrow: 1, alignItems: 'center', gap: 25, paddingTop: 70 },
  card: {
    width: Variable.wWdith - 40,
    height: 95,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingLeft: 14,
    paddingRight: 24,
    borderRadius: 48,
  },
  icon: { width: 70, height: 70 },
  texts: { flex: 1, gap: 6 },
  title: {
    fontSize: Variable.font18,
    lineHeight: 26,
    fontWeight: '600',
    color: Variable.black_three,
  },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  slogan: { fontSize: Variable.font13, lineHeight: 20, color: Variable.dark_grey },
  enter: {
    paddingHorizontal: 8,
    borderRadius: 9,
    overflow: 'hidden',
    fontSize: Variable.font11,
    lineHeight: 18,
    color: Variable.white,
    backgroundColor: Variable.light_oragge,
  },
  intro: { fontSize: Variable.font13, lineHeight: 20, color: Variable.clear_blue_two },
  phone: {
    marginTop: 'auto',
    paddingBottom: 50,
    fontSize: Variable.font13,
    lineHeight: 20,
    color: Variable.basalt_grey,
  },
});
