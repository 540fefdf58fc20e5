export const svg = (width: number, height: number, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${body}</svg>`;

/** An address that needs no file and no network. */
export const inline = (drawing: string) => `data:image/svg+xml,${encodeURIComponent(drawing)}`;

/** A square function icon with one character. */
export const icon = (character: string, color: string) =>
  inline(
    svg(
      88,
      88,
      `<rect width="88" height="88" rx="20" fill="${color}"/><text x="44" y="58" font-size="40" fill="#fff" text-anchor="middle" font-family="sans-serif">${character}</text>`,
    ),
  );

/** A wide picture with a line of text. */
export const picture = (text: string, color: string, width?: number, height?: number) =>
  inline(drawing(text, color, width, height));

/** The same as a file. */
export const drawing = (text: string, color: string, width = 750, height = 240) =>
  svg(
    width,
    height,
    `<rect width="${width}" height="${height}" fill="${color}"/><path d="M0 ${height}L${width * 0.4} ${height * 0.45}L${width * 0.6} ${height * 0.7}L${width} ${height * 0.3}V${height}Z" fill="#fff" opacity=".15"/><text x="48" y="${height / 2 + 16}" font-size="44" fill="#fff" font-family="sans-serif">${text}</text>`,
  );
