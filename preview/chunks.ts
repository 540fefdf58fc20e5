import type { Module, ReadOnlyGraph, SerializerOptions } from 'metro';
import baseJSBundle from 'metro/private/DeltaBundler/Serializers/baseJSBundle';
import bundleToString from 'metro/private/lib/bundleToString';

/** What every page has when it asks for a screen's code, by kind of build. */
const inEveryPage = new Map<boolean, Set<string>>();

/**
 * Metro sends a screen that is loaded later with everything it uses, down to React. This leaves out what
 * the page has loaded already, which is nearly all of it.
 */
export function serializeWithoutRepeats(
  entryPoint: string,
  preModules: readonly Module[],
  graph: ReadOnlyGraph,
  options: SerializerOptions,
) {
  const known = inEveryPage.get(options.dev);
  if (!options.modulesOnly) {
    const own = new Set(graph.dependencies.keys());
    inEveryPage.set(options.dev, known ? new Set([...known].filter((path) => own.has(path))) : own);
  }
  const isNew = ({ path }: Module) => !options.modulesOnly || !known?.has(path);
  const bundle = baseJSBundle(entryPoint, preModules, graph, {
    ...options,
    processModuleFilter: (module: Module) => isNew(module) && options.processModuleFilter(module),
  });
  return bundleToString(bundle).code;
}
