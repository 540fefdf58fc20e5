import { settings } from '~/settings';
import { INVITATIONCODE } from '~/utils/invitations';

/** Whoever is sent an invitation into a project opens it at once; the answer is the friend's name. */
export async function openInvitation(link = ''): Promise<string | undefined> {
  const [, token] = link.split(`${INVITATIONCODE}?token=`);
  if (!token) return undefined;
  const response = await fetch(`${settings.serviceUrl}/sample/friend/opensInvitation`, {
    method: 'POST',
    body: JSON.stringify({ token: token.split('&')[0] }),
  });
  return (await response.json()).data;
}
