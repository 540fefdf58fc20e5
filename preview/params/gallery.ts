import { sections } from '../gallery/sections';

export const gallery = {
  KitGallery: [undefined, ...Object.keys(sections).map((section) => ({ section }))],
  FormGallery: undefined,
};
