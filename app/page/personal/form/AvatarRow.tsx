import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { ListItem } from '@/common/widgets/forms/ListItem';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { UploadFile } from '@/core/UploadFile';
import { Variable } from '@/design/Variable';
import { pickPicture } from '@/platform/picturePicker';
import { Images } from '@/res/images';

type Props = {
  label: string;
  /** An address, or what was just picked. */
  avatar: string | UploadFile | undefined;
  /** Stands in while there is none. */
  substitute: ImageSourcePropType;
  onPick: (picture: UploadFile) => void;
};

const CROPPED = { width: 300, height: 300 };

/** The row of a form from which a picture in the album becomes somebody's face. */
export class AvatarRow extends Area<Props> {
  private open = async () => {
    // Who changes their mind keeps the old one.
    const picture = await pickPicture({ cropping: CROPPED }).catch(() => undefined);
    if (picture) this.props.onPick(this.createUploadFile(picture.path, picture.filename));
  };

  override renderArea() {
    const { label, avatar, substitute } = this.props;
    const uri = avatar instanceof UploadFile ? avatar.uri : avatar;
    return (
      <ListItem
        labelText={label}
        leftTextStyle={styles.label}
        headerStyle={styles.row}
        headerContent={
          <View>
            <CacheImage source={uri ? { uri } : substitute} style={styles.avatar} />
            <Image source={Images.pic_editavatar} style={styles.edit} />
          </View>
        }
        showSeparator
        onPress={() => void this.open()}
      />
    );
  }
}

const styles = StyleSheet.create({
  label: { color: Variable.dark_grey },
  row: { minHeight: 72 },
  avatar: { width: 48, height: 48, borderRadius: 24 },
  edit: { position: 'absolute', width: 48, height: 48 },
});
