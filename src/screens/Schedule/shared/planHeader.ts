import { createElement } from 'react';
import { later } from '~/framework/later';
import { darkOptions, type HeaderOptions, type HeaderProps } from '~/theme/headers';

const PlanTitle = later(() => import('./PlanTitle'));

type InProject = HeaderProps<{ projectName?: string | null }>;

/** A header that names the project. Its title's code comes with the page, not with the routes. */
export const namedOptions =
  (title: string, look: { text: string; fontWeight?: 'bold' } = { text: title, fontWeight: 'bold' }) =>
  (props: InProject): HeaderOptions => {
    const { projectName } = props.route.params ?? {};
    return darkOptions(title, {
      headerTitle: projectName ? () => createElement(PlanTitle, { projectName, ...look }) : undefined,
    })(props);
  };

/** The header of a plan. */
export const planOptions = namedOptions('进度管理', { text: '计划表' });
