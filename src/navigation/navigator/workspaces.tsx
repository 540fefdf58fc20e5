import type { RouteMap } from '../types';
import { MainTab, mainTabs } from './MainTab';
import { PersonalProject, projectTabs } from './PersonalProject';

const options = { headerShown: false };
const CompanyWorkspace = () => <MainTab />;
const ProjectWorkspace = () => <PersonalProject />;

/** The two frames of tabs. Their modules run when one is shown or looked through: nobody starts with both. */
export const workspaces: RouteMap = {
  MainTab: {
    screen: CompanyWorkspace,
    get routes() {
      return mainTabs;
    },
    options,
  },
  PersonalProject: {
    screen: ProjectWorkspace,
    get routes() {
      return projectTabs;
    },
    options,
  },
};
