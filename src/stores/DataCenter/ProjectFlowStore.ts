import { action, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';

export interface FlowProject {
  projectId?: string;
  projectName?: string;
}

/** Serves a flow that may be about another project than the current one. */
export class ProjectFlowStore extends BaseStore {
  @observableRef accessor project: FlowProject | undefined;

  /** Without a project the flow has ended, and the current one counts again. */
  @action setProject(project?: { projectId?: string | null; projectName?: string | null }) {
    this.project = project?.projectId
      ? { projectId: project.projectId, projectName: project.projectName ?? undefined }
      : undefined;
  }

  getProjectInfo(): FlowProject {
    return this.project ?? (this.root.projectId ? this.root.getProjectInfo() : {});
  }

  /** The same, once the host has said which project is current. */
  protected async flowProject(): Promise<FlowProject> {
    if (!this.project) await this.root.getProjectId();
    return this.getProjectInfo();
  }
}
