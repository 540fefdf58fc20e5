import type { ViewStyle } from 'react-native';

interface Hatching {
  /** Of the lines, clockwise from upright. */
  turned: number;
  line: number;
  gap: number;
  color: string;
}

/** Slanted lines over a box of this size, as one gradient: thousands of small views would make the chart slow. */
export function hatching(width: number, height: number, { turned, line, gap, color }: Hatching) {
  const angle = ((turned + 90) * Math.PI) / 180;
  const length = Math.abs(width * Math.sin(angle)) + Math.abs(height * Math.cos(angle));
  const stops = Array.from({ length: Math.ceil(length / (line + gap)) }, (_, at) => {
    const [from, to] = [at * (line + gap), at * (line + gap) + line];
    const next = from + line + gap;
    return `${color} ${from}px, ${color} ${to}px, rgba(0,0,0,0) ${to}px, rgba(0,0,0,0) ${next}px`;
  });
  const gradient = `linear-gradient(${turned + 90}deg, ${stops.join(', ')})`;
  return { experimental_backgroundImage: gradient, backgroundImage: gradient } as ViewStyle;
}
