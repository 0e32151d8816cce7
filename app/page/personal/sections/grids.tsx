/*
 * Builds the titled grids of shortcuts on the personal tab: study, service and more. Each exported
 * grid makes a list of entries whose taps call the parent, and EntryGrid draws that list in a
 * panel. Only the service grid depends on the summary, since the membership level decides whether
 * a teacher entry leads the list.
 */
import { StyleSheet, Text, View } from 'react-native';

import { H5_HOST } from '@/core/AppConfig';
import { MembershipLevel } from '@/core/types';
import { Variable } from '@/design/Variable';

import { panelStyles } from './panelStyles';
import { PersonalEntryItem, type Entry } from './PersonalEntryItem';
import type { SectionProps } from './SectionProps';

type GridProps = SectionProps & { title: string };

/**
 * The text of an entry doubles as its key, so no two entries of one grid may share it.
 */
function EntryGrid({ title, entries }: { title: string; entries: Entry[] }) {
  return (
    <View style={panelStyles.panel}>
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      <View style={styles.cells}>
        {entries.map((entry) => (
          <PersonalEntryItem key={entry.text} {...entry} />
        ))}
      </View>
    </View>
  );
}

export function MyStudy({ title, parent }: Omit<GridProps, 'summary'>) {
  const entries: Entry[] = [
    {
      icon: 'LearnRecord',
      text: '学习记录',
      onPress: () => parent.enter('学习记录', 'LearnRecord'),
    },
    { icon: 'MyNote', text: '我的笔记', onPress: () => parent.enter('我的笔记', 'NoteList') },
    {
      icon: 'MyQuestion',
      text: '我的答疑',
      onPress: () => parent.enter('我的答疑', 'QuestionAnswerNavi'),
    },
    {
      icon: 'MyCollect',
      text: '我的收藏',
      onPress: () => parent.enter('我的收藏', 'PersonalMyFavorite'),
    },
  ];
  return <EntryGrid title={title} entries={entries} />;
}

/**
 * Turns a route into the url parameter of the browser page; "express" becomes the host followed by
 * "/#/express".
 */
const page = (route: string) => ({ url: `${H5_HOST}/#/${route}` });

export function MyServer({ title, parent, summary }: GridProps) {
  // Stays undefined while the summary has no user_info; no teacher is added then.
  const level = summary.user_info?.vip_type;
  const entries: Entry[] = [
    {
      icon: 'Service',
      text: '在线客服',
      onPress: () => parent.follow('在线客服', 'PersonalFeedbackIndex'),
    },
    {
      icon: 'Logistics',
      text: '物流查询',
      onPress: () => parent.enter('物流查询', 'Browser', page('express')),
    },
  ];
  // Puts the teacher in front of the two fixed entries, so it must run before the list is handed
  // to EntryGrid. The text is what the cell shows, while the button is a separate first argument
  // for follow and may be undefined.
  const teacher = (text: string, button?: string) =>
    entries.unshift({
      icon: 'Teacher',
      text,
      onPress: () => parent.follow(button, 'Browser', page(`personal-guid?type=${level}`)),
    });
  // A level that matches neither case leaves just customer service and logistics.
  if (level === MembershipLevel.course) teacher('专属客服');
  if (level === MembershipLevel.camp) teacher('陪跑师', '我的陪跑师');
  return <EntryGrid title={title} entries={entries} />;
}

export function MoreServer({ title, parent }: Omit<GridProps, 'summary'>) {
  const open = () => parent.enter('教育者中心', 'EducatorHome');
  return (
    <EntryGrid title={title} entries={[{ icon: 'Educator', text: '教育者中心', onPress: open }]} />
  );
}

const styles = StyleSheet.create({
  title: {
    paddingHorizontal: 16,
    lineHeight: 42,
    fontSize: Variable.font16,
    fontWeight: '600',
    color: Variable.black_five,
  },
  cells: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8 },
});
