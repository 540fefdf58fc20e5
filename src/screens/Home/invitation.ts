/** The page that a scanned project invitation leads to. */
export const INVITATIONCODE = 'invitation.html';
