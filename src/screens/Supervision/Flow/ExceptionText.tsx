import { HtmlText } from '~/components/text/HtmlText';
import { noteColor, primaryColor } from '~/theme/colors';

/** What went wrong, in the service's own colours. */
export const ExceptionText = ({ message }: { message?: string | null }) => (
  <HtmlText html={`<p>${message ?? ''}</p>`} tagStyles={looks} />
);

const line = { fontSize: 16, fontWeight: 'normal', lineHeight: 25 } as const;
const looks = {
  p: line,
  c: { ...line, color: '#333333' },
  b: { ...line, color: primaryColor },
  r: { ...line, color: '#FA5741' },
  d: { ...line, fontSize: 14, color: noteColor },
};
