import { AbortBar } from './AbortBar';

interface AbortFooterProps {
  abortText?: string;
  onAbort?: () => unknown;
  submitList?: readonly { title: string; onPress?: () => unknown }[];
}

/** The foot of a receiving sheet: a way to give it up, and what else can be done with it. */
export const AbortFooter = ({ submitList, ...abort }: AbortFooterProps) => (
  <AbortBar isAbort {...abort} buttonList={submitList?.map(({ title, onPress }) => ({ buttonText: title, onPress }))} />
);
