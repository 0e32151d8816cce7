/*
 * Builds a poster of a subject and turns it into what is shared. show() stores the subject's data
 * and opens the pop-up; renderBody() draws the poster from it, with one PosterView nested in
 * another; shareData() then makes a picture of the inner or the outer one, depending on the
 * target. Both refs are empty until the body has been drawn, and a share without a picture gives
 * undefined.
 */
import { createRef } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { PosterPopup } from '@/common/share/PosterPopup';
import { PosterView } from '@/common/share/PosterView';
import { SHARE_TARGET, type SharePayload, type ShareTargetID } from '@/common/share/Share';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { WAP_HOST } from '@/core/AppConfig';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { SubjectShareInfo } from './records';
import { miniProgramPage } from './rules';

type Props = { subjectID: number | string };

/** Shares a subject: as a card of the mini program in a chat, as a poster in Moments. */
export class CourseGiftShare extends PosterPopup<Props> {
  /**
   * Set by show() and kept afterwards. Until then nothing is drawn, and so there is nothing to
   * share.
   */
  private dataInfo?: SubjectShareInfo;
  /**
   * The full poster: banner, question, points and the footer with the code.
   */
  private whole = createRef<PosterView>();
  /** The part of it that the card shows. */
  private upper = createRef<PosterView>();

  override show(dataInfo: SubjectShareInfo): void {
    this.dataInfo = dataInfo;
    // The data must be in place before the pop-up opens, or its body would have nothing to draw.
    this._refresh();
    super.show();
  }

  /**
   * Null as long as the body isn't mounted; shareData() passes that on as undefined.
   */
  protected override poster() {
    return this.whole.current;
  }

  protected override shareDetails(): SharePayload {
    return { title: this.dataInfo?.name };
  }

  /** The pop-up stays until the share has ended: without WeChat there is none. */
  override shareData = async (target: ShareTargetID): Promise<SharePayload | undefined> => {
    // Every target but the chat gets the picture of the whole poster, with nothing added.
    if (target !== SHARE_TARGET.WEIXIN) return this.poster()?.toShare(this.shareDetails());
    // The card in a chat has its own picture, taken from the banner and the question alone.
    const payload = await this.upper.current?.toShare(this.shareDetails());
    // A failed picture ends the share here, since the card would have no thumbnail. Otherwise the
    // picture serves as the card's thumbnail too, and the path leads to this subject in the mini
    // program.
    return (
      payload && {
        ...payload,
        miniThumb: payload.thumbImage,
        webpageUrl: WAP_HOST,
        path: miniProgramPage(this.props.subjectID, this.dataInfo?.url),
      }
    );
  };

  override renderBody() {
    // The pop-up can be rendered before show() has brought the data.
    if (!this.dataInfo) return null;
    const { thumb, point, wx_qr_code } = this.dataInfo;
    return (
      <>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <PosterView ref={this.whole} quality={0.9} style={styles.poster}>
            <PosterView ref={this.upper} style={styles.upper}>
              <CacheImage source={{ uri: thumb }} style={styles.banner} />
              <Text style={styles.question}>
                {'您教育孩子的方式正确吗？\n学习专题精选课程，立即变身育儿专家'}
              </Text>
            </PosterView>
            {Boolean(point?.length) && (
              <View style={styles.points}>
                {point!.map((text, index) => (
                  <View key={index} style={styles.point}>
                    <IconFont name="CheckboxSelected" size={18} color="#e64340" />
                    <Text style={styles.pointText}>{text}</Text>
                  </View>
                ))}
              </View>
            )}
            <View style={styles.footer}>
              <Image source={Images.live_share_logo} style={styles.logo} />
              <Text style={styles.hint}>{'长按识别\n小程序二维码\n查看专题详情'}</Text>
              <CacheImage source={{ uri: wx_qr_code }} hideBackground style={styles.qrCode} />
            </View>
          </PosterView>
        </ScrollView>
        {this.renderSheet({
          miniShare: true,
          isShowSave: false,
          isShowSaveCancel: false,
          showCancelButton: true,
        })}
      </>
    );
  }
}

/**
 * The window less the padding of 10 on both sides of the content. For a window 375 wide that is
 * 355, which makes the banner about 208 high.
 */
const WIDTH = Variable.wWdith - 20;
const isNarrow = Variable.wWdith < 375;
/**
 * Windows under 375 get a smaller code, and smaller words beside it, so that logo, hint and code
 * fit in one row. At 360 the code is 70 times scaleW, at 375 it is 85 times.
 */
const QR_CODE = (isNarrow ? 70 : 85) * Variable.scaleW;

const styles = StyleSheet.create({
  content: { paddingTop: 85, paddingHorizontal: 10, paddingBottom: 150 },
  poster: {
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Variable.light_grey,
    borderRadius: 5,
    backgroundColor: Variable.white,
  },
  upper: { borderTopLeftRadius: 5, borderTopRightRadius: 5, backgroundColor: Variable.white },
  banner: {
    height: (WIDTH * 220) / 375,
    borderTopLeftRadius: 5,
    borderTopRightRadius: 5,
  },
  question: {
    marginVertical: 5,
    marginLeft: 25,
    fontSize: Variable.font14,
    lineHeight: 20,
    color: Variable.black_two,
  },
  points: {
    alignSelf: 'center',
    width: Variable.wWdith - 40,
    padding: 15,
    borderWidth: 4,
    borderColor: Variable.greyish_brown,
    borderRadius: 5,
    backgroundColor: Variable.white_four,
  },
  point: { flexDirection: 'row', gap: 8 },
  pointText: { flex: 1, fontSize: Variable.font13, lineHeight: 24, color: Variable.black_five },
  footer: { flexDirection: 'row', alignItems: 'center', marginTop: 24, padding: 10 },
  logo: { width: 128, height: 36 },
  hint: {
    flex: 1,
    marginRight: 8,
    fontSize: isNarrow ? Variable.font11 : Variable.font13,
    lineHeight: isNarrow ? 15 : 20,
    textAlign: 'right',
    color: Variable.black_three,
  },
  qrCode: { width: QR_CODE, height: QR_CODE },
});
