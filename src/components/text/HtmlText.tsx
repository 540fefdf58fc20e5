import { parseDocument } from 'htmlparser2';
import { type ReactNode, useMemo, useState } from 'react';
import { Image, StyleSheet, type TextStyle, View } from 'react-native';
import { navigate } from '~/navigation/navigate';
import { grayTextColor, normalColor, primaryColor } from '~/theme/colors';
import { Text } from './Text';

interface HtmlNode {
  type: string;
  name?: string;
  data?: string;
  attribs?: Record<string, string>;
  children?: HtmlNode[];
}

type TagStyles = Readonly<Record<string, TextStyle | undefined>>;

const BLOCKS = /^(p|div|h[1-6]|ul|ol|li|blockquote|pre|section|article|table|thead|tbody|tr|img|hr|body|html)$/;
const UNSEEN = /^(script|style|head|title|iframe|object|embed|template|noscript|svg|form)$/;

const isBlock = (node: HtmlNode): boolean => BLOCKS.test(node.name ?? '') || Boolean(node.children?.some(isBlock));
const isSeen = ({ type, name = '' }: HtmlNode) => type === 'text' || (type === 'tag' && !UNSEEN.test(name));
const webAddress = (address = '') => (/^https?:\/\//i.test(address) ? address : undefined);

/** HTML from outside as native text: its formatting is drawn, and nothing of it runs. */
export function HtmlText({ html, tagStyles }: { html?: string | null; tagStyles?: TagStyles }) {
  const nodes = useMemo(() => parseDocument(html ?? '').children as HtmlNode[], [html]);
  const lookOf = ({ name = '', attribs }: HtmlNode): TextStyle => {
    const color = /(?:^|;)\s*color:\s*(#[\da-f]{6}|#[\da-f]{3}|rgb\([\d,\s]+\))/i.exec(attribs?.style ?? '')?.[1];
    const textAlign = /text-align:\s*(center|right)/.exec(attribs?.style ?? '')?.[1] as TextStyle['textAlign'];
    return { ...looks[name], ...tagStyles?.[name], ...(color && { color }), ...(textAlign && { textAlign }) };
  };

  // Our text brings a look of its own, so every piece is handed what it inherits.
  const inline = (node: HtmlNode, key: number, inherited: TextStyle): ReactNode => {
    if (node.type === 'text') return node.data?.replace(/[ \t\r\n]+/g, ' ');
    if (node.name === 'br') return '\n';
    const style = { ...inherited, ...lookOf(node) };
    const url = node.name === 'a' ? webAddress(node.attribs?.href) : undefined;
    return (
      <Text
        key={key}
        style={[style, url ? styles.link : undefined]}
        onPress={url ? () => navigate('WebViewPage', { url }) : undefined}
      >
        {node.children?.filter(isSeen).map((child, i) => inline(child, i, style))}
        {node.name === 'td' || node.name === 'th' ? '　' : null}
      </Text>
    );
  };

  const blocks = (children: HtmlNode[], style: TextStyle, parent?: string): ReactNode => {
    const runs: HtmlNode[][] = [];
    for (const node of children.filter(isSeen)) {
      const last = runs.at(-1);
      if (last && !isBlock(last[0]) && !isBlock(node)) last.push(node);
      else runs.push([node]);
    }
    let items = 0;
    return runs.map((run, key) => {
      const [first] = run;
      if (!isBlock(first)) {
        if (run.every(({ type, data }) => type === 'text' && !data?.trim())) return null;
        return (
          <Text key={key} style={style}>
            {run.map((node, i) => inline(node, i, style))}
          </Text>
        );
      }
      if (first.name === 'img') return <Picture key={key} uri={webAddress(first.attribs?.src)} />;
      const content = blocks(first.children ?? [], { ...style, ...lookOf(first) }, first.name);
      if (first.name !== 'li')
        return (
          <View key={key} style={styles.block}>
            {content}
          </View>
        );
      return (
        <View key={key} style={styles.item}>
          <Text style={style}>{parent === 'ol' ? `${++items}.` : '•'}</Text>
          <View style={styles.itemBody}>{content}</View>
        </View>
      );
    });
  };

  return <View>{blocks(nodes, styles.text)}</View>;
}

function Picture({ uri }: { uri?: string }) {
  const [aspectRatio, setRatio] = useState(16 / 9);
  if (!uri) return null;
  const measure = () =>
    Image.getSize(
      uri,
      (width, height) => height && setRatio(width / height),
      () => {},
    );
  return <Image source={{ uri }} style={[styles.picture, { aspectRatio }]} resizeMode="contain" onLoad={measure} />;
}

const bold = { fontWeight: 'bold' } as const;
const looks: TagStyles = {
  h1: { ...bold, fontSize: 20, lineHeight: 30 },
  h2: { ...bold, fontSize: 18 },
  h3: { ...bold, fontSize: 16 },
  h4: bold,
  b: bold,
  strong: bold,
  th: bold,
  i: { fontStyle: 'italic' },
  em: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
  s: { textDecorationLine: 'line-through' },
  del: { textDecorationLine: 'line-through' },
  blockquote: { color: grayTextColor },
};

const styles = StyleSheet.create({
  text: { fontSize: 15, lineHeight: 25, color: normalColor },
  link: { color: primaryColor },
  block: { marginVertical: 4 },
  item: { flexDirection: 'row', gap: 6 },
  itemBody: { flex: 1 },
  picture: { width: '100%', marginVertical: 4 },
});
