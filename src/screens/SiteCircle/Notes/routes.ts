import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { NotepadEntry } from '~/services/SiteCircle/notepad';
import { lightOptions } from '~/theme/headers';

export interface NotesRouteParams {
  RecordThingsIndex: undefined;
  RecordThingsDetail: { id: string };
  /** Edits the note of that id; `data` is what a new one begins with. */
  RecordThingsEdit: { id?: string; data?: Partial<NotepadEntry> } | undefined;
}

export const notesRoutes: Routes<NotesRouteParams> = {
  RecordThingsIndex: route(() => import('./RecordThingsIndex'), {
    path: 'recordThings/index',
    options: { headerShown: false },
  }),
  RecordThingsDetail: route(() => import('./RecordThingsDetail'), { options: lightOptions('事情详情') }),
  RecordThingsEdit: route(() => import('./RecordThingsEdit'), {
    options: (props) => lightOptions(props.route.params?.id ? '编辑事情' : '添加事情')(props),
  }),
};
