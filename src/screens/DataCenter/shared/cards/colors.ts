export const inkColor = '#121212';
/** What asks for attention. */
export const alertColor = '#FF1515';
export const captionColor = '#676B7C';
