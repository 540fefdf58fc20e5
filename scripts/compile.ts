import { execFileSync } from 'node:child_process';
import { mkdirSync, renameSync, rmSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';

const reactNative = path.dirname(createRequire(path.resolve('package.json')).resolve('react-native/package.json'));
export const fromReactNative = createRequire(path.join(reactNative, 'package.json'));

interface Code {
  /** What the bundler made, and the map from there to our lines. */
  text: string;
  textMap: string;
  /** What the phones get. */
  bundle: string;
}

/** Hermes, the engine of both systems, starts its bytecode without reading a text first. */
export function compile({ text, textMap, bundle }: Code) {
  const systems: Partial<Record<NodeJS.Platform, string>> = {
    darwin: 'osx-bin/hermesc',
    win32: 'win64-bin/hermesc.exe',
  };
  const compiler = path.join(
    // The version that belongs to the engine of this React Native: another one's bytecode is refused.
    path.dirname(fromReactNative.resolve('hermes-compiler/package.json')),
    'hermesc',
    systems[process.platform] ?? 'linux64-bin/hermesc',
  );
  const bytecode = text.replace(/\.js$/, '.hbc');
  // With a source map beside it, the bytecode carries no debugging tables of its own.
  execFileSync(compiler, ['-emit-binary', '-O', '-w', '-output-source-map', '-out', bytecode, text]);
  renameSync(bytecode, bundle);
  // A crash names a place in the bytecode; the joined map leads from there past the text to our lines.
  const map = mapOf(bundle);
  mkdirSync(path.dirname(map), { recursive: true });
  const join = path.join(reactNative, 'scripts/compose-source-maps.js');
  execFileSync(process.execPath, [join, textMap, `${bytecode}.map`, '-o', map]);
  rmSync(`${bytecode}.map`);
}

/** Lies apart from what is shipped. */
export const mapOf = (bundle: string) => path.join(bundle, '../../maps', `${path.basename(bundle)}.map`);
