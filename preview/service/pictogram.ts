import { readFileSync } from 'node:fs';
import { inline, svg } from './data/pictures';

const anyIcon = require.resolve('lucide-react-native/icons/x');

/** The shapes of an icon, which the library keeps as lists of a tag and its attributes. */
function shapesOf(name: string) {
  const code = readFileSync(anyIcon.replace(/x(\.\w+)$/, `${name}$1`), 'utf8');
  return [...code.matchAll(/\[\s*"(\w+)",\s*\{([^}]*)\}\s*\]/g)]
    .map(([, tag, attributes]) => `<${tag} ${attributes.replaceAll(/(\w+): ("[^"]*"),?/g, '$1=$2')}/>`)
    .join('');
}

/** A square function icon with a drawing of the icon library. */
export const pictogram = (name: string, color: string) =>
  inline(
    svg(
      88,
      88,
      `<rect width="88" height="88" rx="20" fill="${color}"/><g transform="translate(20 20) scale(2)" color="#fff" fill="none" stroke="#fff" stroke-width="2" stroke-linecap="round" stroke-linejoin="round">${shapesOf(name)}</g>`,
    ),
  );
