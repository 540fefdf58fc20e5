import CircleCheck from 'lucide-react-native/icons/circle-check';
import CirclePause from 'lucide-react-native/icons/circle-pause';
import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import type { ProjectStage } from '~/services/Organization/project';
import { brightBlueColor } from '~/theme/colors';

interface Stage {
  title: string;
  color: string;
  /** Of projects that aren't under construction. */
  Icon?: typeof CircleCheck;
}

/** The stages in the order in which they are shown. */
export const stages: Record<ProjectStage, Stage> = {
  '001': { title: '筹备', color: '#B8B8B8', Icon: ClipboardList },
  '002': { title: '立项', color: '#B8B8B8', Icon: ClipboardList },
  '003': { title: '在建', color: brightBlueColor },
  '004': { title: '完工', color: '#A0D968', Icon: CircleCheck },
  '005': { title: '停工', color: '#E90D0D', Icon: CirclePause },
};
