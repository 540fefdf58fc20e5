import { getParentTree } from './tree';

interface Node {
  id: number;
  children?: Node[] | null;
}

const tree: Node[] = [
  {
    id: 1,
    children: [
      { id: 11, children: [{ id: 111 }] },
      { id: 12, children: null },
    ],
  },
  { id: 2, children: [] },
];

test.each([
  [111, [1, 11, 111]],
  [2, [2]],
  [9, []],
])('the chain to node %i', (id, chain) => {
  expect(getParentTree(id, tree).map((node) => node.id)).toEqual(chain);
});
