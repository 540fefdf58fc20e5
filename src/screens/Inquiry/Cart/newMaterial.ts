/** The cart that a new material goes into. */
export const MaterialsAddEnum = { Inquiry: 1, Register: 2 } as const;

/** Sent after a material has joined the library. */
export const MATERIAL_ADDED = 'onMaterialsInquiryChange';
