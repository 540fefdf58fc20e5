import type { RefObject } from 'react';

interface Options {
  quality: number;
  result?: 'base64' | 'tmpfile';
}

/** Draws a part of the page into a picture, as base64 text or as a file. */
export async function captureRef(view: RefObject<unknown>, { quality, result }: Options): Promise<string> {
  const element = view.current as HTMLElement;
  const { offsetWidth: width, offsetHeight: height } = element;
  const copy = element.cloneNode(true) as HTMLElement;
  const originals = [element, ...element.querySelectorAll<HTMLElement>('*')];
  const copies = [copy, ...copy.querySelectorAll<HTMLElement>('*')];
  await Promise.all(originals.map((original, i) => copyLook(original, copies[i])));
  Object.assign(copy.style, { position: 'static', width: `${width}px` });

  const page = new XMLSerializer().serializeToString(copy);
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><foreignObject width="100%" height="100%">${page}</foreignObject></svg>`;
  const picture = new Image();
  picture.src = `data:image/svg+xml,${encodeURIComponent(drawing)}`;
  await picture.decode();

  const scale = 2;
  const canvas = Object.assign(document.createElement('canvas'), { width: width * scale, height: height * scale });
  canvas.getContext('2d')?.drawImage(picture, 0, 0, canvas.width, canvas.height);
  const address = canvas.toDataURL('image/jpeg', quality);
  return result === 'tmpfile' ? URL.createObjectURL(await (await fetch(address)).blob()) : address.split(',')[1];
}

/** A picture within a picture can load nothing: style sheets and images have to be in it. */
async function copyLook(from: HTMLElement, to: HTMLElement) {
  const look = getComputedStyle(from);
  for (const name of look) to.style.setProperty(name, look.getPropertyValue(name));
  const [, address] = /^url\("(.*)"\)$/.exec(look.backgroundImage) ?? [];
  if (address) to.style.backgroundImage = `url("${await inline(address)}")`;
  if (to instanceof HTMLImageElement) to.src = await inline(to.src);
}

async function inline(address: string) {
  const file = await (await fetch(address)).blob();
  return new Promise<string>((resolve) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.readAsDataURL(file);
  });
}
