/*
 * Shows the pictures handed over in the `data` parameter as one scrolling column, and saves a
 * picture to the phone on a long press.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { savePicture } from '@/common/util/savePicture';
import { WholePicture } from '@/common/widgets/media/WholePicture';
import { Page } from '@/core/Page';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { CourseFile } from './records';

/** Pictures that go with a course, to be looked at and kept. */
export class DataDownloadHome extends Page<{ data: CourseFile[] }> {
  static override navigationOptions = Page.SubNaviHeader('课程资料');

  /**
   * `renderPage` maps over `data` without a check of its own, so anything but an array has to
   * count as missing. An empty array passes and leaves just the tip.
   */
  protected override lacksParams() {
    return !Array.isArray(this.param.data);
  }

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <View style={styles.tip}>
          <IconFont name="ExpertMsg" size={18} color={Variable.light_oragge} />
          <Text style={styles.tipText}>长按图片即可保存至相册</Text>
        </View>
        {this.param.data.map(this.renderItem)}
      </ScrollView>
    );
  }

  /**
   * An arrow field, because `map` gets it unbound and the long press needs `this` for
   * `savePicture`. The url is also the key, so it has to be unique within the list. An empty name
   * falls back to a general label.
   */
  private renderItem = ({ name, url }: CourseFile) => (
    <Pressable
      key={url}
      style={styles.item}
      onLongPress={() => void savePicture(this, url, '资料保存成功~')}
    >
      <Text style={styles.name} numberOfLines={1}>
        {name || '资料名称'}
      </Text>
      <WholePicture url={url} style={styles.picture} />
    </Pressable>
  );
}

/**
 * Leaves 16 on either side once the content is centred: a window of 375 gives 343. It is worked
 * out once, when the module loads, and doesn't follow a later change of the window.
 */
const width = Variable.wWdith - 32;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  content: { alignItems: 'center', paddingTop: 16, paddingBottom: 140 },
  tip: {
    width,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 20,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: '#fff3d0',
  },
  tipText: { marginLeft: 8, fontSize: Variable.font14, color: Variable.black_five },
  item: { width, marginBottom: 20 },
  name: {
    marginBottom: 10,
    fontSize: Variable.font16,
    fontWeight: '600',
    color: Variable.black_five,
  },
  picture: { width, borderRadius: 8, backgroundColor: Variable.white_two },
});
