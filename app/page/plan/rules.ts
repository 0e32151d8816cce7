import type { Target } from '@/core/types';

import type { PlanDay, PlanModule } from './records';

/** What a day's material is. */
export const Material = { analysis: 1, homework: 2 } as const;

/** Where an open day leads: its kind is written in three digits, a group and the kind within it. */
export function dayTarget(day: PlanDay, module: Pick<PlanModule, 'name'>): Target | undefined {
  const { type, t_id, title } = day;
  const group = Math.floor(type / 100);
  const kind = type % 100;
  const lecture: Target = ['LiveDetailHome', { liveID: t_id }];
  const material = (what: number): Target => ['Analysis', { data: day, title, type: what }];
  const targets: Record<number, Target> =
    group === 1
      ? {
          10: ['LearnDetail', { courseID: t_id, index: '0', fromPage: '会员陪学计划主页面' }],
          20: lecture,
          31: material(Material.analysis),
          32: material(Material.analysis),
          41: material(Material.homework),
          42: material(Material.homework),
        }
      : {
          10: lecture,
          21: material(Material.homework),
          22: material(Material.homework),
          30: ['NewExercisesHome', { item: day, name: module.name }],
        };
  return targets[kind];
}

/** The line about the members' questions under a day; nothing for a day without one. */
export function qaLine({ qa_day, type }: PlanDay): string | undefined {
  if (!qa_day || Math.floor(type / 100) !== 1) return undefined;
  const lines = ['', '【陪跑营专享】App答疑问题收集日', '【陪跑营专享】App答疑问题回复日'];
  return lines[qa_day] ?? '';
}

export const ageText = ({ age_group }: Pick<PlanModule, 'age_group'>) =>
  age_group === 1 ? '(0-6岁)' : '(6+岁)';

/** The texts of a lecture or a day bring their own colours and sizes, which are left out. */
export const plainHtml = (html: string) => html.replace(/<\/?(?:span|font)\b[^>]*>/gi, '');
