import type { SubjectNode, TemplateFile } from '~/services/Contract/contract';

export type TemplateNode = { key: string; value: TemplateNode[] } | { key: 'file'; value: TemplateFile };

/** By what it holds: a folder may be called "file" too. */
export const isFolder = (node: TemplateNode): node is Extract<TemplateNode, { value: TemplateNode[] }> =>
  Array.isArray(node.value);

/** Files templates under their paths, whose first two pieces name no folders. */
export function fileTemplates(templates: readonly TemplateFile[]) {
  const top: TemplateNode[] = ['公司合同模板', '系统默认模板'].map((key) => ({ key, value: [] }));
  for (const template of templates) {
    let entries = top;
    for (const key of template.filePath?.split('/').slice(2) ?? []) {
      const known = entries.filter(isFolder).find((one) => one.key === key);
      const folder = known ?? { key, value: [] };
      if (!known) entries.push(folder);
      entries = folder.value;
    }
    if (template.fileName && template.fileUrl) entries.push({ key: 'file', value: template });
  }
  return top;
}

type Tree = readonly SubjectNode[];

export const pruningTree = (tree: Tree, maxDepth: number, depth = 1): Tree =>
  tree.map((node) => ({
    ...node,
    children: depth < maxDepth ? pruningTree(node.children ?? [], maxDepth, depth + 1) : [],
  }));

/** The nodes whose name holds the text, whole, and the branches that lead to them. */
export const searchTree = (tree: Tree, text: string): Tree =>
  tree.flatMap((node) => {
    if (node.name?.includes(text)) return [node];
    const children = searchTree(node.children ?? [], text);
    return children.length ? [{ ...node, children }] : [];
  });

/** The ids from the top of the tree to the node. */
export const pathOf = (node: SubjectNode): SubjectNode['id'][] => [
  ...(node.parentItem ? pathOf(node.parentItem) : []),
  node.id,
];
