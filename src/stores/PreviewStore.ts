import { action, observable, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';

export interface PreviewOptions {
  images: readonly { url: string }[];
  /** Position of the picture shown first, from 0. */
  startIndex?: number;
  title?: string;
  onDelete?: (index: number) => void;
}

/** The module's full-screen picture viewer. */
export class PreviewStore extends BaseStore {
  @observable accessor imageVisible = false;
  @observableRef accessor images: readonly { url: string }[] = [];
  @observable accessor startIndex = 0;
  @observable accessor title = '';

  @action showImage({ images, startIndex = 0, title = '' }: PreviewOptions) {
    this.images = images;
    this.startIndex = startIndex;
    this.title = title;
    this.imageVisible = true;
  }

  @action imageHide() {
    this.images = [];
    this.imageVisible = false;
    this.startIndex = 0;
  }
}
