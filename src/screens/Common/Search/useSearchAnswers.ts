import type { SearchListParams } from './routes';
import { useSearchScreen } from './shared/useSearchScreen';

/** How a search screen answers: a text goes to the caller, who in remote mode searches with it himself. */
export function useSearchAnswers({ remote, onSubmit }: SearchListParams) {
  const { close } = useSearchScreen();
  return {
    onCancel: close,
    onSubmit: (text: string) => {
      onSubmit?.(text);
      if (remote) close();
    },
  };
}
