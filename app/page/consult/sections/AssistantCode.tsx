/*
 * Tells how to add the assistant in WeChat, with the code's picture beneath. Without a reply the
 * picture has no uri, but the style still fixes its size. The fragment leaves the layout to the
 * caller's container.
 */
import { StyleSheet, Text } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Variable } from '@/design/Variable';

/** The reply of "/consult/v1/help". */
export type ConsultHelp = { result?: { wx_img?: string } };

/** How to reach the assistant in WeChat. */
export const AssistantCode = ({ help }: { help?: ConsultHelp }) => (
  <>
    <Text style={styles.text}>添加方式：手机截屏至微信扫码或识别二维码添加</Text>
    <CacheImage source={{ uri: help?.result?.wx_img }} style={styles.code} />
  </>
);

const styles = StyleSheet.create({
  text: { fontSize: Variable.font14, lineHeight: 22, color: Variable.black_five },
  code: { width: 90, height: 90, marginVertical: 12, alignSelf: 'center' },
});
