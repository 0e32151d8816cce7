import { StyleSheet, Text, View } from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import { StudyPlanLink } from './StudyPlanLink';

/** Above the catalogue where it stands alone. */
export class CourseHeader extends Area<{ isSquare: boolean }> {
  override renderArea() {
    return (
      <View style={[barStyles.bar, this.props.isSquare && barStyles.square]}>
        <Text style={styles.title} accessibilityRole="header">
          育儿课程
        </Text>
        <StudyPlanLink parent={this} tab="课程会员tab" />
      </View>
    );
  }
}

/** The bar over the catalogue. Its corners are round until it lies at the top of the page. */
export const barStyles = StyleSheet.create({
  bar: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: Variable.white,
  },
  square: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
});

const styles = StyleSheet.create({
  title: { fontSize: Variable.font16, fontWeight: 'bold', color: Variable.black_five },
});
