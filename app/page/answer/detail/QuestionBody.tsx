/*
 * Draws the question at the top of its answers: the asker, the title, the text, the pictures and
 * the tags. The text comes from ownText and is shown as HTML, with line breaks turned into tags.
 * Pictures within the text and the thumbnails below it both report their address through
 * onPicture, so the owner decides how one is opened. Links are opened here, in the Browser page.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Hr } from '@/common/widgets/forms/Hr';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { TagPills } from '@/common/widgets/parts/TagPills';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { HtmlView } from '@/platform/HtmlView';

import type { AskRecord } from '../records';
import { ownText } from '../rules';
import { UserAvatar } from './UserAvatar';

type Props = { ask: AskRecord; onPicture: (url: string) => void };

/** The question itself. */
export class QuestionBody extends Area<Props> {
  /**
   * An arrow function, since HtmlView receives it as a bare callback and this would otherwise be
   * lost.
   */
  private openLink = (url: string) => this.naviTo('Browser', { url });

  override renderArea() {
    const { ask, onPicture } = this.props;
    // Thumbs and tags may be absent or empty, and each block is then left out. The thumbnails are
    // keyed by place, which stays unique even if the same address occurs twice.
    const { auth, format_time, title, thumbs, tag } = ask;
    return (
      <View style={styles.body}>
        <UserAvatar auth={auth} time={format_time} />
        <Text selectable style={styles.title}>
          {title}
        </Text>
        <HtmlView
          // What parents type has line breaks of its own, and no say in how it looks.
          html={ownText(ask).replaceAll('\n', '<br>')}
          width={WIDTH}
          inlineStyles={false}
          textStyle={TEXT}
          tagStyles={PLAIN}
          onLink={this.openLink}
          onPicture={onPicture}
        />
        <Hr lineStyle={styles.line} />
        {!!thumbs?.length && (
          <View style={styles.pictures}>
            {thumbs.map((url, place) => (
              <TouchableOpacity
                key={place}
                activeOpacity={0.8}
                accessibilityRole="imagebutton"
                accessibilityLabel="查看图片"
                onPress={() => onPicture(url)}
              >
                <CacheImage source={{ uri: url }} style={styles.picture} />
              </TouchableOpacity>
            ))}
          </View>
        )}
        {!!tag?.length && <TagPills tags={tag} style={styles.tags} />}
      </View>
    );
  }
}

/**
 * The screen less the padding of 16 on both sides: 375 gives 343. It has to change together with
 * the padding of the body style.
 */
const WIDTH = Variable.wWdith - 32;
const TEXT = { fontSize: Variable.font15, lineHeight: 24, color: Variable.greyish_brown };
/**
 * Paragraphs lose their outer margins, so the distance between lines comes from the line height
 * and the breaks alone.
 */
const PLAIN = { p: { marginTop: 0, marginBottom: 0 } };

/**
 * On a screen 375 wide, three pictures fit in a row: 3 × 106 plus two gaps of 12 make 342 of the
 * 343 available. A larger picture or gap would push the third one to the next row.
 */
const styles = StyleSheet.create({
  body: { padding: 16, backgroundColor: Variable.white },
  title: {
    marginTop: 14,
    marginBottom: 8,
    fontSize: Variable.font20,
    lineHeight: 28,
    fontWeight: '600',
    color: Variable.black_five,
  },
  line: { marginTop: 14, backgroundColor: Variable.light_grey },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 12 },
  picture: { width: 106, height: 106, borderRadius: 8, overflow: 'hidden' },
  tags: { marginTop: 14 },
});
