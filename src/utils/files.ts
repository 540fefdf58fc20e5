/** One picture or attachment, as lists of them travel through the whole system. */
export interface UploadedFile {
  name: string;
  url: string;
  lastModified?: unknown;
}

export const PIC_SUFFIX = ['png', 'jpg', 'jpeg'];
export const DOC_FILE_SUFFIX = ['doc', 'docx'];
export const XLS_FILE_SUFFIX = ['xlsx', 'xls'];
export const PDF_FILE_SUFFIX = ['pdf'];

/** What follows the last "." of the name, or of the address when there is no name, in lower case. */
export function getFileSuffix(name?: string | null, url?: string | null): string {
  const text = name || url || '';
  return text.slice(text.lastIndexOf('.') + 1).toLowerCase();
}

/** Lists of pictures may hold plain addresses in place of records. */
export const addressOf = (picture: string | { url?: string } | null | undefined) =>
  typeof picture === 'string' ? picture : picture?.url;
