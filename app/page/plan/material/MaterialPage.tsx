/*
 * Lays out the material of a day or a lecture as a scrolling column of text, sound, article and
 * document blocks. A subclass supplies the record through `material()`, and its `template` says
 * which blocks appear and in what order. `renderBlock` sends each name to its renderer and drops
 * names it can't serve. Subclasses may also replace the top, the text block and the way a document
 * opens. Pictures tapped in an article open in the one `MaterialPicture` at the end of the page.
 */
import { createRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { AudioBar } from '@/common/widgets/media/AudioBar';
import { Event } from '@/core/Event';
import { Page } from '@/core/Page';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { HtmlView } from '@/platform/HtmlView';

import type { PlanMaterial } from '../records';
import { Material, plainHtml } from '../rules';
import { MaterialPicture } from './MaterialPicture';

type MaterialParam = {
  /** What the material belongs to. */
  data: { id: number };
  title?: string;
  /** One of `Material`. */
  type?: number;
};

/** What belongs to a day of the plan or to a lecture, block by block. */
export abstract class MaterialPage<Data> extends Page<MaterialParam, Data> {
  static override navigationOptions = Page.NoneNaviHeader();

  /**
   * Lets `_setStatus` open the popup directly, without a redraw of the page.
   */
  private picture = createRef<MaterialPicture>();

  protected override lacksParams() {
    return typeof this.param.data !== 'object';
  }

  /**
   * May return undefined, for instance while nothing is loaded; the page then shows its title bar
   * without any blocks.
   */
  protected abstract material(): PlanMaterial | undefined;

  /**
   * A place above the blocks for subclasses. It lies inside the scroll view, so it appears only
   * together with a template.
   */
  protected renderTop(): ReactNode {
    return null;
  }

  protected renderText(text: string): ReactNode {
    return <Text style={styles.text}>{text}</Text>;
  }

  /**
   * Takes the whole record, not just the address, so that an override can use its other fields. A
   * missing address is passed on as empty text.
   */
  protected openPdf({ pdf_url: url = '', pdf: title }: PlanMaterial): void {
    this.naviTo('Pdf', { url, title });
  }

  /**
   * Receives the address of the tapped picture from the article's `onPicture`.
   */
  _setStatus(src: string): void {
    this.picture.current?.show(src);
  }

  /** What plays here makes room for what is opened. */
  protected stopVoice(): void {
    Event.trigger(Event.STOPVOICE, { num: Math.random() });
  }

  override renderPage() {
    this.statusBarBlackWhite();
    // Read once per drawing, so the blocks below work on the same record. A template "text,pdf"
    // gives two blocks in that order; the position serves as key because a name may occur twice.
    const material = this.material();
    return (
      <View style={styles.page}>
        <PlainTitleBar title={this.param.title ?? ''} />
        {material?.template && (
          <ScrollView contentContainerStyle={styles.content}>
            {this.renderTop()}
            {material.template.split(',').map((name, place) => (
              <View key={place}>{this.renderBlock(name, material)}</View>
            ))}
          </ScrollView>
        )}
        <MaterialPicture ref={this.picture} parent={this} />
      </View>
    );
  }

  /**
   * Names must match exactly: "text, pdf" with a space would lose its second block. Text, article
   * and document also need their own field filled, while `mp3` goes straight on because
   * `renderSound` makes its own checks.
   */
  private renderBlock(name: string, material: PlanMaterial): ReactNode {
    const { text, graphic, pdf } = material;
    if (name === 'text' && text) return this.renderText(text);
    if (name === 'mp3') return this.renderSound(material);
    if (name === 'graphic' && graphic) return this.renderArticle(graphic);
    if (name === 'pdf' && pdf) return this.renderPdf(material);
    return null;
  }

  /**
   * Heading and player depend on different fields. With `mp3` 1 and no address the heading stands
   * alone; with an address and `mp3` 0 or missing, the player has no heading.
   */
  private renderSound({ mp3 = 0, mp3_url, mp3_duration }: PlanMaterial) {
    return (
      <>
        {mp3 > 0 && renderHeading('音频解析')}
        {mp3_url ? (
          <View style={styles.sound}>
            <AudioBar
              parent={this}
              address={() => mp3_url}
              seconds={mp3_duration}
              title={this.param.title || '音频解析'}
              hearsStop
            />
          </View>
        ) : null}
      </>
    );
  }

  private renderArticle(html: string) {
    // Converted first because a route parameter may arrive as text: "1" counts as 1. A missing
    // type becomes NaN, equals nothing and gets the diary heading.
    const isAnalysis = Number(this.param.type) === Material.analysis;
    return (
      <>
        {renderHeading(isAnalysis ? '知识点总结' : '育儿小日记')}
        <HtmlView
          html={plainHtml(html)}
          width={Variable.wWdith - 2 * MARGIN}
          textStyle={ARTICLE}
          tagStyles={{ div: { marginTop: 10 } }}
          onLink={(url) => this.naviTo('Browser', { url })}
          onPicture={(src) => this._setStatus(src)}
        />
      </>
    );
  }

  /**
   * The press goes through `this.openPdf`, so a subclass's override takes effect without touching
   * this block.
   */
  private renderPdf(material: PlanMaterial) {
    return (
      <TouchableOpacity
        style={styles.pdf}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={() => this.openPdf(material)}
      >
        <Text style={styles.pdfMark}>PDF</Text>
        <Text style={styles.pdfName} numberOfLines={2}>
          {material.pdf}
        </Text>
        <IconFont name="RightArrow" size={13} color={Variable.warm_grey} />
      </TouchableOpacity>
    );
  }
}

const renderHeading = (text: string) => (
  <View style={styles.heading}>
    <View style={styles.mark} />
    <Text style={styles.headingText}>{text}</Text>
  </View>
);

/**
 * Used both as the page's side padding and to work out the article's width, which must agree: a
 * screen 375 wide leaves 375 - 2 × 16 = 343.
 */
const MARGIN = 16;
/**
 * Kept outside the class so that the article gets the same style object at each drawing.
 */
const ARTICLE = { fontSize: 16, lineHeight: 28, color: Variable.black_five };

/**
 * In `content` the bottom padding of 32 wins over the vertical 12, which is left for the top.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  content: { gap: 12, paddingHorizontal: MARGIN, paddingVertical: 12, paddingBottom: 32 },
  text: { fontSize: Variable.font16, lineHeight: 26, color: Variable.black_five },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, marginVertical: 12 },
  mark: { width: 3, height: 14, borderRadius: 2, backgroundColor: Colour.accent },
  headingText: { fontSize: Variable.font17, fontWeight: 'bold', color: Variable.black_five },
  /** The bar keeps its distance from the edges itself. */
  sound: { marginHorizontal: -MARGIN },
  pdf: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Colour.page,
  },
  pdfMark: {
    width: 38,
    lineHeight: 36,
    textAlign: 'center',
    borderRadius: 6,
    overflow: 'hidden',
    fontSize: Variable.font12,
    fontWeight: 'bold',
    color: Variable.white,
    backgroundColor: '#F36061',
  },
  pdfName: { flex: 1, fontSize: Variable.font16, color: Variable.black_five },
});
