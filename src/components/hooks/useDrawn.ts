import { useEffect, useState } from 'react';

/** Whether the first frame is on the screen: an effect may still run before it. */
export function useDrawn() {
  const [isDrawn, setDrawn] = useState(false);

  useEffect(() => {
    let turn: ReturnType<typeof setTimeout>;
    const frame = requestAnimationFrame(() => {
      turn = setTimeout(() => setDrawn(true));
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(turn);
    };
  }, []);

  return isDrawn;
}
