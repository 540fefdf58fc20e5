/** In the browser run the service lies in the page, which has no files to read. */
export const iconShapes = (_name: string) => '';
