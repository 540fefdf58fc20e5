import jsqr from 'jsqr';
import { qrPath } from './qrPath';

const SCALE = 4;

/** The drawing as a camera would see it: each "M x y h width" is a run of dark modules. */
function paint({ width, path }: ReturnType<typeof qrPath>) {
  const size = width * SCALE;
  const pixels = new Uint8ClampedArray(size * size * 4).fill(255);
  for (const [, x, y, length] of path.matchAll(/M(\d+) (\d+)h(\d+)v1h-\d+z/g)) {
    for (let row = Number(y) * SCALE; row < (Number(y) + 1) * SCALE; row++) {
      const start = row * size + Number(x) * SCALE;
      for (let i = start; i < start + Number(length) * SCALE; i++) pixels.set([0, 0, 0], i * 4);
    }
  }
  return { pixels, size };
}

test.each([
  'https://h5.vorrim.example/invitation.html?token=p1-8&type=1',
  '滨江花园三期',
  `https://h5.vorrim.example/invitation.html?token=${'a1B2'.repeat(60)}`,
])('a scanner reads back %s', (text) => {
  const { pixels, size } = paint(qrPath(text));
  expect(jsqr(pixels, size, size)?.data).toBe(text);
});
