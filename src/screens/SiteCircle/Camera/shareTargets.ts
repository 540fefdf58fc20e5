import ApertureIcon from 'lucide-react-native/icons/aperture';
import ClipboardCheckIcon from 'lucide-react-native/icons/clipboard-check';
import NotebookPenIcon from 'lucide-react-native/icons/notebook-pen';
import ShieldCheckIcon from 'lucide-react-native/icons/shield-check';
import TriangleAlertIcon from 'lucide-react-native/icons/triangle-alert';
import { useLoaded } from '~/components/hooks/useLoaded';
import type { IconComponent } from '~/components/media/IconTile';
import { push } from '~/navigation/navigate';
import { getHasPermission, isGranted } from '~/services/Organization/permission';
import type { RootStore } from '~/stores/RootStore';
import { useStores } from '~/stores/useStores';
import type { UploadedFile } from '~/utils/files';

/** A place in the module for a photo. */
export interface CameraShareTarget {
  title: string;
  source: IconComponent;
  color: string;
  /** The right that it takes in a project. */
  code?: string;
  onShare: (url: string) => void;
}

/** It has no name, as it was never a file of the person's. */
const photo = (url: string) => ({ url }) as UploadedFile;

const targets: readonly CameraShareTarget[] = [
  {
    title: '工地圈',
    source: ApertureIcon,
    color: '#33A06F',
    onShare: (url) => push('CirclePublish', { data: { photos: [photo(url)] }, isShare: true, type: 'watermark' }),
  },
  {
    title: '记事本',
    source: NotebookPenIcon,
    color: '#3A79EF',
    onShare: (url) => push('RecordThingsEdit', { data: { localPhotos: [photo(url)] } }),
  },
  {
    title: '整改单',
    source: TriangleAlertIcon,
    color: '#E07B2E',
    code: 'rectify',
    onShare: (url) => push('RectifyProjectCreate', { syncData: { photos: [photo(url)] } }),
  },
  {
    title: '安全检查',
    source: ShieldCheckIcon,
    color: '#C2554D',
    code: 'safetyCheckList',
    onShare: (url) => push('OtherQuestion', { syncData: { urls: [photo(url)] } }),
  },
  {
    title: '巡检单',
    source: ClipboardCheckIcon,
    color: '#7A5FD0',
    code: 'inspection',
    onShare: (url) => push('InspectionCreate', { syncData: { photos: [photo(url)] } }),
  },
];

/** Where the person may send a photo. */
export function useShareTargets() {
  const root = useStores();
  const { data } = useLoaded(() => getTargets(root));
  return data ?? targets.filter(({ code }) => !code || root.checkPersonalProject());
}

async function getTargets(root: RootStore) {
  // As start screen the camera opens before the host has said who works where.
  const [projectId] = await Promise.all([root.getProjectId(), root.getUserId()]);
  const byDefault = root.checkPersonalProject();
  const isOffered = async ({ code }: CameraShareTarget) => {
    if (!code) return true;
    if (!root.isProjectIdentity()) return byDefault;
    return getHasPermission({ code, projectId }).then(isGranted, () => byDefault);
  };
  const offered = await Promise.all(targets.map(isOffered));
  return targets.filter((_, i) => offered[i]);
}
