import { computed } from 'mobx';

/** In an observer: draws it again only when the answer changes, not with every tick of some other line. */
export const watch = <T>(read: () => T) => computed(read).get();
