/*
 * Lists the course packs that belong to a topic under a heading, in the order given. Without packs
 * it draws nothing, so no heading stands alone. The rows bring their own side margin.
 */
import { Text, View } from 'react-native';

import { Area } from '@/core/Area';
import { blockStyles } from '@/page/course/sections/blockStyles';

import type { CoursePackRecord } from '../records';
import { AbilityCoursePackItem } from './CoursePackItem';

/** The course packs that go with a topic. */
export class RelevantCourseBag extends Area<{ packs?: CoursePackRecord[] }> {
  override renderArea() {
    const { packs } = this.props;
    if (!packs?.length) return null;
    return (
      <View style={blockStyles.block}>
        <Text style={blockStyles.title}>相关专栏</Text>
        {packs.map((pack) => (
          <AbilityCoursePackItem key={pack.id} parent={this} data={pack} />
        ))}
      </View>
    );
  }
}
