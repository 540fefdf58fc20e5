import { processColor, StyleSheet } from 'react-native';
import { CRASHED, RUBBISH } from '../rubbish';
import type { NativeView } from './types';

const NUMBER = /^(fontSize|lineHeight|opacity|flex|flexGrow|flexShrink|zIndex|letterSpacing|border\w*Width)$/;
const LENGTH = /^((min|max)?(Width|Height|width|height)|top|left|right|bottom|(margin|padding)\w*|\w*[gG]ap)$/;

export const allViews = (views: NativeView[] = []): NativeView[] =>
  views.flatMap((view) => [view, ...allViews(view.children)]);

export const propsOf = ({ fiber }: NativeView) => fiber.stateNode?.canonical?.currentProps ?? fiber.memoizedProps;

const isText = ({ name }: NativeView) => name === 'RCTRawText';

const textsOf = (views: NativeView[]) =>
  allViews(views)
    .filter(isText)
    .map(({ props }) => String(props.text));

function wrongStyles(view: NativeView) {
  const { return: owner, stateNode } = view.fiber;
  // Reanimated's values live on a thread that isn't here.
  if ([owner, owner?.return].some((one) => one?.stateNode?.getComponentViewTag)) return [];
  const known = stateNode?.canonical?.viewConfig.validAttributes.style;
  const style: Record<string, unknown> = StyleSheet.flatten(propsOf(view).style) ?? {};
  return Object.entries(style).filter(([name, value]) => {
    // The navigator's stack sets `visibility` for browsers.
    if (value === null || value === undefined || name === 'visibility' || style[`experimental_${name}`]) return false;
    return (
      Number.isNaN(value) ||
      (known && !known[name]) ||
      (/olor$/.test(name) && processColor(value as string) === undefined) ||
      (NUMBER.test(name) && typeof value !== 'number') ||
      (LENGTH.test(name) && typeof value === 'string' && !/^(auto|-?[\d.]+%)$/.test(value))
    );
  });
}

/** What a browser forgives and a phone doesn't. */
function faultsOf(view: NativeView) {
  const faults = wrongStyles(view).map(([name, value]) => `手机不认识的样式 ${name}: ${value}`);
  if (!view.name.includes('Text') && view.children.some(isText)) faults.push('文字不在 <Text> 里');
  if (view.name.includes('TextInput') && typeof (propsOf(view).value ?? '') !== 'string')
    faults.push('输入框的值不是文字');
  return faults.map((fault) => `${fault}（${view.name} "${textsOf([view]).join('').slice(0, 20)}"）`);
}

/** What is wrong with that which one showing has drawn. */
export function inspect(views: NativeView[] = []) {
  const texts = textsOf(views);
  if (!texts.length) return ['页面空白'];
  if (texts[0].startsWith(CRASHED)) return ['页面崩溃'];
  return [
    ...texts.filter((text) => RUBBISH.test(text)).map((text) => `页面上写着：${text.slice(0, 80)}`),
    ...allViews(views)
      .filter((view) => !isText(view))
      .flatMap(faultsOf),
  ];
}
