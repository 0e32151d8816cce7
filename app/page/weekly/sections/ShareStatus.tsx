/*
 * Shows this week's screenshot, the state of its review and the step open to the parent. It keeps
 * no state: the task decides the branch, the address comes in separately, and uploading is left to
 * the caller's onUpload. With no screenshot it invites an upload; otherwise it shows the picture
 * with either the reward or a button to upload again.
 */
import { StyleSheet, Text, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Button } from '@/common/widgets/parts/Button';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { WeeklyTask } from '../records';
import { reviewLine } from '../rules';

type Props = { info: WeeklyTask; imageUrl: string; onUpload: () => Promise<void> };

/** This week's screenshot, how its review stands and what can be done about it. */
export function ShareStatus({ info, imageUrl, onUpload }: Props) {
  const { status, activity_time, reward_integral } = info;
  // Handled first because reviewLine has no words for 0 and would leave the line blank.
  if (status === 0) {
    return (
      <>
        <View style={[styles.picture, styles.none]}>
          <Text style={styles.noneText}>{'暂未上传\n本周分享图片'}</Text>
        </View>
        <Text style={styles.line}>
          本周活动时间 <Text style={styles.time}>{activity_time}</Text>
        </Text>
        <Button icon="Upload" text="上传朋友圈截图" style={styles.button} onPress={onUpload} />
      </>
    );
  }
  // From here the status is not 0. For 3 the text includes the reason for rejection, which is why
  // the whole task is passed.
  const { text, color } = reviewLine(info);
  // An empty address leaves the grey box bare, so the layout keeps its height. Status 2 gets the
  // reward line and no button, so a passed screenshot can't be replaced from here; 1 and 3 can.
  return (
    <>
      <View style={styles.picture}>
        {imageUrl !== '' && (
          <CacheImage
            source={{ uri: imageUrl }}
            resizeMode="contain"
            hideBackground
            style={styles.fill}
          />
        )}
      </View>
      <Text style={[styles.line, { color }]}>{text}</Text>
      {status === 2 ? (
        <View style={styles.reward}>
          <IconFont name="NewChecked" size={18} color={Variable.light_oragge} />
          <Text style={styles.rewardText}>{`本周${reward_integral}积分已到账！`}</Text>
        </View>
      ) : (
        <Button icon="Upload" text="重新上传" style={styles.button} onPress={onUpload} />
      )}
    </>
  );
}

/**
 * The dashed border is added to the same 160 square as the picture, so both branches take equal
 * space.
 */
const styles = StyleSheet.create({
  picture: {
    width: 160,
    height: 160,
    marginTop: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Variable.background_new,
  },
  none: { borderWidth: 1, borderStyle: 'dashed', borderColor: Colour.line },
  noneText: {
    fontSize: Variable.font13,
    lineHeight: 22,
    textAlign: 'center',
    color: Variable.pinkish_grey,
  },
  fill: { width: '100%', height: '100%' },
  line: {
    marginVertical: 16,
    fontSize: Variable.font14,
    lineHeight: 20,
    textAlign: 'center',
    color: Variable.dark_grey,
  },
  time: { color: Variable.light_oragge },
  button: { width: 216, height: 42 },
  reward: {
    width: 259,
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 21,
    backgroundColor: Colour.brandTint,
  },
  rewardText: { fontSize: Variable.font16, fontWeight: '500', color: Variable.light_oragge },
});
