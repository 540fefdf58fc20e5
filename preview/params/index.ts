import { authority } from './authority';
import { gallery } from './gallery';
import { home } from './home';
import { organization } from './organization';
import { preview } from './preview';
import { project } from './project';
import { projectAdmin } from './projectAdmin';
import { result } from './result';
import { search } from './search';

/** Sample parameters with which each route can be opened, a list for several ways; one line a feature. */
export const sampleParams: Record<string, object | undefined | (object | undefined)[]> = {
  ...authority,
  ...gallery,
  ...home,
  ...organization,
  ...preview,
  ...project,
  ...projectAdmin,
  ...result,
  ...search,
};
