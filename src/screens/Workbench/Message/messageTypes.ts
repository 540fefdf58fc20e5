import BellIcon from 'lucide-react-native/icons/bell';
import BriefcaseIcon from 'lucide-react-native/icons/briefcase';
import CalendarCheckIcon from 'lucide-react-native/icons/calendar-check';
import FileTextIcon from 'lucide-react-native/icons/file-text';
import GavelIcon from 'lucide-react-native/icons/gavel';
import HardHatIcon from 'lucide-react-native/icons/hard-hat';
import IdCardIcon from 'lucide-react-native/icons/id-card';
import PackageIcon from 'lucide-react-native/icons/package';
import ScaleIcon from 'lucide-react-native/icons/scale';
import ShieldCheckIcon from 'lucide-react-native/icons/shield-check';
import StampIcon from 'lucide-react-native/icons/stamp';
import TriangleAlertIcon from 'lucide-react-native/icons/triangle-alert';
import WalletIcon from 'lucide-react-native/icons/wallet';
import type { IconComponent } from '~/components/media/IconTile';
import { primaryColor } from '~/theme/colors';

const type = (code: string, name: string, icon: IconComponent, color: string, textColor: string) => ({
  code,
  name,
  icon,
  color,
  textColor,
});

const MessageTypeList = [
  type('SYSTEM', '系统', BellIcon, '#EFEFEF', '#676B7C'),
  type('ATTENDANCE', '考勤', CalendarCheckIcon, '#FBFADD', '#E8DD00'),
  type('Approval', '审批', StampIcon, '#FFF2DD', '#FFAA1D'),
  type('WARNING', '告警', TriangleAlertIcon, '#FFEAEA', '#E80000'),
  type('WORKING', '工作', BriefcaseIcon, 'rgba(51, 198, 105, 0.2)', '#33C669'),
  type('Contract', '合同', FileTextIcon, '#EEF6FC', '#0289DC'),
  type('Tender', '投标', GavelIcon, '#E8F6EF', '#09A857'),
  type('material', '材料', PackageIcon, '#DBE7F2', primaryColor),
  type('construction', '施工', HardHatIcon, '#E0E1EA', '#272C45'),
  type('payment', '付款', WalletIcon, '#FAF4D4', '#FFD500'),
  type('margin', '保证金', ShieldCheckIcon, '#DEF9F6', '#00CDB6'),
  type('certificate', '证件', IdCardIcon, '#F1E0F0', '#A5009A'),
  type('reconciliation', '对账', ScaleIcon, '#EEE0E4', '#8E002B'),
];

const unknownType = type('', '审批', BellIcon, '#EBDBF7', '#6F00C7');

export const messageTypeOf = (poster: string) =>
  MessageTypeList.find(({ code }) => code.toUpperCase() === poster.toUpperCase()) ?? unknownType;
