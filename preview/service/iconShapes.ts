import { readFileSync } from 'node:fs';

const anyIcon = require.resolve('lucide-react-native/icons/x');

/** The shapes of an icon, which the library keeps as lists of a tag and its attributes. */
export function iconShapes(name: string) {
  const code = readFileSync(anyIcon.replace(/x(\.\w+)$/, `${name}$1`), 'utf8');
  return [...code.matchAll(/\[\s*"(\w+)",\s*\{([^}]*)\}\s*\]/g)]
    .map(([, tag, attributes]) => `<${tag} ${attributes.replaceAll(/(\w+): ("[^"]*"),?/g, '$1=$2')}/>`)
    .join('');
}
