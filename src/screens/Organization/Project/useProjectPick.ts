import { useRef } from 'react';
import { closeScreen, openRoute } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { escapeValue } from '~/utils/links';
import type { SelectedProject } from './routes';

const DOUBLE_TAP = 1000;

/** Sends a picked project where the caller wants it, once however often it is tapped. */
export function useProjectPick(
  { navigation, route }: ScreenProps<'SelectProject' | 'EntranceProjectPicker'>,
  openLink: (link: string, project: SelectedProject) => void,
) {
  const openedAt = useRef(0);
  return (project: SelectedProject) => {
    const { routeName, routeUrl, onChange } = route.params;
    if (!navigation.isFocused() || Date.now() - openedAt.current < DOUBLE_TAP) return;
    if (routeName) openRoute(routeName, { projectName: project.title, projectId: project.id });
    else if (routeUrl) {
      // A page of the host covers this screen without taking its focus.
      openedAt.current = Date.now();
      openLink(withProject(routeUrl, project), project);
    } else {
      onChange?.(project);
      closeScreen(route.key);
    }
  };
}

/** The link with the project in front of its own parameters. */
export function withProject(link: string, { id, title }: SelectedProject) {
  const mark = link.indexOf('?');
  const [path, own] = mark < 0 ? [link, ''] : [link.slice(0, mark), link.slice(mark + 1)];
  const query = `projectId=${escapeValue(id)}&projectName=${escapeValue(title)}`;
  return `${path}?${query}${own && `&${own}`}`;
}
