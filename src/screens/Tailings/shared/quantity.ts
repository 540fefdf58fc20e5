/** Whether an input may hold the text: nothing yet, or a number above 0. */
export const isQuantity = (text: string) => text === '' || (/^\d*\.?\d*$/.test(text) && Number(text) > 0);
