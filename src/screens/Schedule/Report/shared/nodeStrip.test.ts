import { stripOf } from './nodeStrip';

test.each([
  [
    [5, 1, 2],
    [3, 4, 5, 6],
  ],
  [
    [6, 0, 0],
    [2, 3, 4, 5],
  ],
  [
    [3, 1, 1],
    [1, 2, 3, 4],
  ],
  [
    [0, 0, 6],
    [0, 1, 2, 3],
  ],
  [
    [2, 0, 0],
    [0, 1],
  ],
  [[0, 0, 0], []],
])('of %j nodes done, running and waiting the strip shows %j', ([done, running, waiting], positions) => {
  const types = [...Array(done).fill(3), ...Array(running).fill(2), ...Array(waiting).fill(1)];
  const nodes = types.map((scheduleStatusType, at) => ({ scheduleStatusType, nodeName: String(at) }));
  expect(stripOf(nodes).map(({ nodeName }) => Number(nodeName))).toEqual(positions);
});
