import { formSamples } from '../gallery/formSamples';
import { sections } from '../gallery/sections';

/** All fields on one page take ten times as long to draw as any screen, so they are opened type by type. */
const pages = Object.keys(sections).filter((section) => section !== '表单字段');

export const gallery = {
  KitGallery: [undefined, ...pages.map((section) => ({ section }))],
  FormGallery: Object.keys(formSamples).map((type) => ({ type })),
};
