/** The chain of nodes from the top down to the node with `id`, both included. */
export function getParentTree<T extends { id?: unknown; children?: readonly T[] | null }>(
  id: T['id'],
  nodes: readonly T[],
): T[] {
  for (const node of nodes) {
    if (node.id === id) return [node];
    const below = getParentTree(id, node.children ?? []);
    if (below.length) return [node, ...below];
  }
  return [];
}
