import { authority } from './authority';
import { costCategory } from './costCategory';
import { gallery } from './gallery';
import { home } from './home';
import { lease } from './lease';
import { material } from './material';
import { organization } from './organization';
import { preview } from './preview';
import { project } from './project';
import { projectAdmin } from './projectAdmin';
import { reimbursement } from './reimbursement';
import { result } from './result';
import { search } from './search';

/** Sample parameters with which each route can be opened, a list for several ways; one line a feature. */
export const sampleParams: Record<string, object | undefined | (object | undefined)[]> = {
  ...authority,
  ...costCategory,
  ...gallery,
  ...home,
  ...material,
  ...lease,
  ...organization,
  ...preview,
  ...project,
  ...projectAdmin,
  ...reimbursement,
  ...result,
  ...search,
};
