import { type RefObject, useState } from 'react';
import type { SchemaFormHandle } from '~/components/form/SchemaForm';
import type { FormValues } from '~/components/form/types';
import { isSameId } from '~/utils/ids';

/** Places and people belong to one project: what a form began with is nothing in another. */
export const elsewhere = { position: undefined, rectifierInfo: undefined };

/** The project that a problem's form is about. With another, place and person are chosen anew. */
export function useProblemProject(handle: RefObject<SchemaFormHandle | null>, first: string | undefined) {
  const [projectId, setProjectId] = useState(first);
  const follow = ({ project }: FormValues) => {
    if (!project || isSameId(project.id, projectId)) return;
    setProjectId(project.id);
    handle.current?.form.setFieldsValue(elsewhere);
  };
  return [projectId, follow] as const;
}
