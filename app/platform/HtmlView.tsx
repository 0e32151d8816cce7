import RenderHtml, {
  useContentWidth,
  useRendererProps,
  type CustomBlockRenderer,
  type RenderHTMLProps,
  type TNode,
} from '@native-html/render';
import { Image } from 'expo-image';
import { Component, useState } from 'react';
import { Pressable, StyleSheet, type TextStyle } from 'react-native';

import { isWebAddress } from './webAddress';

type HtmlViewProps = {
  html: string;
  /** The width that the text and its pictures may take. */
  width: number;
  textStyle?: TextStyle;
  /** Styles by tag name. */
  tagStyles?: Record<string, TextStyle>;
  /** Keeps what the text says itself of its colours, sizes and alignment. On unless told otherwise. */
  inlineStyles?: boolean;
  /** Only http and https links get here. */
  onLink?: (url: string) => void;
  /** A picture was tapped; `all` are the text's pictures in order. */
  onPicture?: (url: string, all: string[]) => void;
};

/**
 * Rich text of the service, drawn with native texts and pictures. Nothing in it runs: scripts, event
 * handlers and frames are dropped, and so are styles that could lay it over the rest of a screen.
 */
export class HtmlView extends Component<HtmlViewProps> {
  private renderersProps = {
    a: {
      onPress: (_: unknown, url: string) => {
        if (isWebAddress(url)) this.props.onLink?.(url);
      },
    },
    picture: {
      onPress: (url: string, all: string[]) => this.props.onPicture?.(url, all),
    },
  };

  /** Screens redraw often, and a long text takes long. New handlers change nothing of what is drawn. */
  override shouldComponentUpdate(next: HtmlViewProps) {
    return JSON.stringify(next) !== JSON.stringify(this.props);
  }

  override render() {
    const { html, width, textStyle, tagStyles, inlineStyles = true } = this.props;
    return (
      <RenderHtml
        source={{ html }}
        contentWidth={width}
        baseStyle={textStyle as object}
        tagsStyles={tagStyles as Record<string, object>}
        enableCSSInlineProcessing={inlineStyles}
        allowedStyles={TEXT_STYLES}
        ignoredDomTags={DROPPED_TAGS}
        defaultTextProps={SELECTABLE}
        renderers={RENDERERS}
        renderersProps={this.renderersProps}
      />
    );
  }
}

const TEXT_STYLES: RenderHTMLProps['allowedStyles'] = [
  'color',
  'backgroundColor',
  'fontSize',
  'fontStyle',
  'fontWeight',
  'textAlign',
  'textDecorationLine',
];
const DROPPED_TAGS = ['iframe', 'object', 'embed', 'svg', 'math', 'video', 'audio'];
const SELECTABLE = { selectable: true };

/** Editors leave out the scheme: "//img.example.com/a.png". */
const pictureOf = ({ attributes }: TNode): string | null => {
  const url = (attributes.src ?? '').trim().replace(/^\/\//, 'https://');
  return isWebAddress(url) || url.startsWith('data:image/') ? url : null;
};

function picturesAround(node: TNode): string[] {
  let root = node;
  while (root.parent) root = root.parent;
  const collect = (part: TNode): (string | null)[] =>
    part.tagName === 'img' ? [pictureOf(part)] : part.children.flatMap(collect);
  return collect(root).filter((url) => url !== null);
}

/** As large as it is, but no wider than the text. */
const Picture: CustomBlockRenderer = ({ tnode }) => {
  const widest = useContentWidth() ?? 0;
  const { onPress } = useRendererProps('picture');
  const [size, setSize] = useState({ width: widest, height: (widest * 9) / 16 });
  const url = pictureOf(tnode);
  if (!url || !size.width) return null;
  return (
    <Pressable
      accessibilityRole="image"
      accessibilityLabel={tnode.attributes.alt}
      onPress={() => onPress(url, picturesAround(tnode))}
      style={[
        styles.picture,
        { width: Math.min(size.width, widest), aspectRatio: size.width / size.height },
      ]}
    >
      <Image
        source={url}
        contentFit="contain"
        style={StyleSheet.absoluteFill}
        onLoad={({ source }) => setSize({ width: source.width, height: source.height })}
        onError={() => setSize({ width: 0, height: 0 })}
      />
    </Pressable>
  );
};

const RENDERERS = { img: Picture };

const styles = StyleSheet.create({ picture: { maxWidth: '100%' } });
