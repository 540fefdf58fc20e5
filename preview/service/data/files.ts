/** The service's file store as sample records name it. In the browser the page's own server stands for it. */
export const storeName = 'https://files.vorrim.example/';

export const fileStore = typeof document === 'undefined' ? storeName : `${location.origin}/files/`;

/** The address of a sample file: the server draws it from its name. One whose name begins with 缺失 can't be shown. */
export const fileUrl = (name: string) => fileStore + encodeURIComponent(name);

/** An attachment as records hold it. */
export const file = (name: string) => ({ name, url: fileUrl(name) });
