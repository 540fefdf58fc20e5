import { createElement } from 'react';
import { later } from '~/framework/later';
import { darkOptions, type HeaderOptions, type HeaderProps } from '~/theme/headers';

const PlanTitle = later(() => import('./PlanTitle'));

/** The header of a plan. Its title's code comes with the plan, not with the routes. */
export const planOptions = (props: HeaderProps<{ projectName?: string }>): HeaderOptions => {
  const { projectName } = props.route.params ?? {};
  return darkOptions('进度管理', {
    headerTitle: projectName ? () => createElement(PlanTitle, { projectName }) : undefined,
  })(props);
};
