import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useMessageCenter } from './useMessageCenter';

export default function CompanyMessageCenterPage() {
  const { content, askReadAll } = useMessageCenter();
  useHeaderButton('清除未读', askReadAll);
  return content;
}
