/*
 * Shows a highlighted notice, by default the one about meeting face to face; a caller can pass
 * another text.
 */
import { StyleSheet, Text } from 'react-native';

import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

/** What to mind when one meets in the consultation room. */
export const FaceNotice = ({
  text = '面对面咨询需到北京总部接受咨询服务，如有不便可选择视频咨询方式。',
}) => <Text style={styles.notice}>{text}</Text>;

/**
 * On iOS a Text needs overflow hidden for its background to follow the rounded corners.
 */
const styles = StyleSheet.create({
  notice: {
    marginTop: 12,
    padding: 10,
    borderRadius: 6,
    overflow: 'hidden',
    fontSize: Variable.font12,
    lineHeight: 18,
    color: Variable.light_oragge,
    backgroundColor: Colour.brandPale,
  },
});
