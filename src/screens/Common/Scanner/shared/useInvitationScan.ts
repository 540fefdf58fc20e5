import { useState } from 'react';
import { useRunning } from '~/components/hooks/useRunning';
import { mayUse } from '~/native/rights';
import { navigate } from '~/navigation/navigate';
import type { ProjectBrief } from '~/services/Organization/projectAdmin';
import { useStores } from '~/stores/useStores';
import { Toast } from '~/utils/feedback';
import { INVITATIONCODE } from '~/utils/invitations';
import type { ScanResult } from '../routes';

interface InvitationScan {
  /** Said when another code of the service was scanned. */
  refusal: string;
  onJoined: (project: ProjectBrief) => void;
}

/** Joins a project by the code of its invitation; the screen asks in between whether the person wants to. */
export function useInvitationScan({ refusal, onJoined }: InvitationScan) {
  const stores = useStores();
  const [invitation, setInvitation] = useState({ token: '', projectName: '', isOpen: false });
  const [, run] = useRunning();
  const close = () => setInvitation((last) => ({ ...last, isOpen: false }));

  const onRead = ({ key, params: { token } }: ScanResult) =>
    run(async () => {
      if (key !== INVITATIONCODE) return Toast.show(refusal);
      if (!token) return;
      const info = await stores.projectManagerStore.fetchInvitationInfo({ token });
      setInvitation({ token, projectName: info?.projectName ?? '', isOpen: true });
    });

  const scan = async () => {
    if (await mayUse('isCameraPermission')) navigate('QrcodeScanner', { onRead });
  };

  const join = () =>
    run(async () => {
      close();
      const project = await stores.projectManagerStore.fetchAddProject({ token: invitation.token });
      if (!project) return;
      Toast.show(`成功加入${project.name}项目`);
      onJoined(project);
    });

  return { invitation, scan, join, close };
}
