import { type RefObject, useState } from 'react';
import type { SchemaFormHandle } from '~/components/form/SchemaForm';
import type { FormValues } from '~/components/form/types';

/** The project that a problem's form is about. Places and people belong to one: with another they are chosen anew. */
export function useProblemProject(handle: RefObject<SchemaFormHandle | null>, first: string | undefined) {
  const [projectId, setProjectId] = useState(first);
  const follow = ({ project }: FormValues) => {
    if (!project || project.id === projectId) return;
    setProjectId(project.id);
    handle.current?.form.setFieldsValue({ position: undefined, rectifierInfo: undefined });
  };
  return [projectId, follow] as const;
}
