import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';

import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { mayReadMaterial } from '../rules';
import { Content } from './Content';
import type { SectionProps } from './SectionProps';

/** The course's worksheets and summaries. Who hasn't the course sees that there is something. */
export const DataPage = ({ parent }: SectionProps) => {
  const material = <Content parent={parent} data={parent.data.info.material} />;
  if (mayReadMaterial(parent.data)) return material;
  return (
    <View style={styles.preview}>
      {material}
      <View style={styles.mask}>
        <Image source={Images.data_mask_desc} style={styles.message} />
        <TouchableOpacity
          activeOpacity={0.8}
          accessibilityRole="button"
          accessibilityLabel="开通会员"
          onPress={() => {
            parent.stopPlay();
            parent.naviTo('VipHome');
          }}
        >
          <Image source={Images.data_mask_button} style={styles.button} />
        </TouchableOpacity>
      </View>
    </View>
  );
};

const width = Variable.wWdith - 80;

const styles = StyleSheet.create({
  preview: { height: Variable.wHeight - 378, overflow: 'hidden' },
  mask: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    paddingTop: 75,
    backgroundColor: 'rgba(255,255,255,0.96)',
  },
  message: { width, height: (width * 219) / 640 },
  button: { width: 120, height: 53.33, marginTop: 5 },
});
