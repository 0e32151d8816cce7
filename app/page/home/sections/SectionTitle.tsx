import { StyleSheet, Text, View } from 'react-native';

import { MoreButton } from '@/common/widgets/parts/MoreButton';
import { IconFont, type IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

type Props = {
  title: string;
  /** Drawn behind the title. */
  icon?: IconName;
  /** A few words in grey beside the title. */
  note?: string;
  /** Opens the full list. */
  onPressMore: () => void;
};

/** The line above a section that is part of a longer list. */
export function SectionTitle({ title, icon, note, onPressMore }: Props) {
  return (
    <View style={styles.line}>
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      {icon && <IconFont name={icon} size={16} color={Variable.light_oragge} style={styles.icon} />}
      {note && (
        <Text style={styles.note} numberOfLines={1}>
          {note}
        </Text>
      )}
      <MoreButton label={`更多${title}`} style={styles.more} onPress={onPressMore} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  title: { fontSize: Variable.font18, fontWeight: '600', color: Variable.black_five },
  icon: { marginLeft: 4 },
  note: {
    flexShrink: 1,
    marginHorizontal: 8,
    fontSize: Variable.font12,
    color: Variable.basalt_grey,
  },
  more: { marginLeft: 'auto' },
});
