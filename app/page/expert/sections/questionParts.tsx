/*
 * Holds the pieces from which cards of questions are put together, each drawn from its props
 * alone. Asker and FreeTag draw nothing without a person or a set flag, while AnswerInvitation has
 * a box in every case. FreeTag is placed absolutely, so it belongs directly inside a view with the
 * `card` style, whose corner it fills.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/common/widgets/media/Avatar';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { ExpertQuestionRecord, Person } from '../records';
import { answerIcon } from '../rules';

/** Who asked, above a question in a list. */
export const Asker = ({ person }: { person?: Person }) =>
  person ? (
    <View style={styles.asker}>
      <Avatar uri={person.avatar} style={styles.avatar} />
      <Text style={styles.name} numberOfLines={1}>
        {person.name}
      </Text>
    </View>
  ) : null;

/** In the corner of a card whose answer is open to everybody for a while. */
export const FreeTag = ({ data }: { data: Pick<ExpertQuestionRecord, 'is_free'> }) =>
  data.is_free ? <Text style={styles.free}>限时免费</Text> : null;

/**
 * `link` and `isAnswered` work apart from each other. An empty `link` means a written answer and
 * gives the 'ExpertWord' icon with the words for reading; any other gives those for listening.
 * `isAnswered` only adds the expert's name and the arrow, so the invitation itself stands there
 * without it too.
 */
type Invitation = {
  data: Pick<ExpertQuestionRecord, 'link' | 'expert_name'>;
  /** The expert is named. */
  isAnswered: boolean;
};

/** Says whether there is something to hear or to read. */
export const AnswerInvitation = ({ data: { link, expert_name }, isAnswered }: Invitation) => (
  <View style={questionStyles.box}>
    <IconFont name={answerIcon(!!link)} size={16} color={Variable.light_oragge} />
    <Text style={styles.invitation}>{link ? '点击收听专家支招' : '点击查看专家支招'}</Text>
    {isAnswered && (
      <>
        <Text style={styles.expert} numberOfLines={1}>{`回答专家：${expert_name}`}</Text>
        <IconFont name="ViewMore" size={14} color={Variable.warm_grey} />
      </>
    )}
  </View>
);

/**
 * The card clips what lies outside its rounded corners, which also rounds the outer corner of
 * FreeTag. `box` is used by AnswerInvitation above; `card` is for the cards that hold these
 * pieces.
 */
export const questionStyles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginBottom: 12,
    padding: 16,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Variable.white,
  },
  box: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginVertical: 12,
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: Variable.background_new,
  },
});

/**
 * The asker's right margin of 64 keeps a long name, cut to one line, from running under FreeTag in
 * the top right corner.
 */
const styles = StyleSheet.create({
  asker: { flexDirection: 'row', alignItems: 'center', marginBottom: 10, marginRight: 64 },
  avatar: { width: 24, height: 24, borderRadius: 12, overflow: 'hidden' },
  name: { flex: 1, marginLeft: 8, fontSize: Variable.font13, color: Variable.warm_grey },
  invitation: { fontSize: Variable.font12, color: Variable.dark_grey },
  expert: { flex: 1, textAlign: 'right', fontSize: Variable.font12, color: Variable.warm_grey },
  free: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: 10,
    lineHeight: 22,
    borderBottomLeftRadius: 12,
    overflow: 'hidden',
    fontSize: Variable.font11,
    color: Variable.white,
    backgroundColor: Variable.light_oragge,
  },
});
