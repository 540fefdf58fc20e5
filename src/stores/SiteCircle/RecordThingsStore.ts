import { action, observable } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import {
  addNotepad,
  deleteNotepad,
  finishNotepad,
  type NotepadEntry,
  updateNotepad,
} from '~/services/SiteCircle/notepad';

/** Changes the person's notes, and tells whoever shows them or the to-dos that they become. */
export class RecordThingsStore extends BaseStore {
  /** Counts the changes: who has seen another count loads again. */
  @observable accessor eventNum = 0;

  @floatLoading
  async addNotepad(note: Omit<NotepadEntry, 'id'>) {
    const id = await addNotepad(note);
    this.changeEvent();
    return id;
  }

  @floatLoading
  async editNotepad(note: NotepadEntry) {
    await updateNotepad(note);
    this.changeEvent();
  }

  @floatLoading
  async deleteNotePade(id: string) {
    await deleteNotepad(id);
    this.changeEvent();
  }

  @floatLoading
  async finishNotepad(id: string) {
    await finishNotepad(id);
    this.changeEvent();
  }

  @action changeEvent() {
    this.eventNum += 1;
    this.root.homeStore.setRefresh(true);
  }
}
