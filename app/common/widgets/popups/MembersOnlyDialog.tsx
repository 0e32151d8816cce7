import { Image, StyleSheet } from 'react-native';

import { Images } from '@/res/images';

import { Dialog } from './Dialog';

/** Tells that something is for members. Subclasses say what, and lead to the membership. */
export class MembersOnlyDialog<Props extends object = object> extends Dialog<Props> {
  override renderTop() {
    return <Image source={Images.pic_live_vip} style={styles.picture} />;
  }
}

const styles = StyleSheet.create({
  /** Stands out above the card. */
  picture: { alignSelf: 'center', width: 180, height: 120, marginTop: -48 },
});
