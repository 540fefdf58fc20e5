import type { ComponentType, HTMLAttributes, MouseEvent } from 'react';
import { TextInput as WebTextInput } from 'react-native-web';

const Input = WebTextInput as unknown as ComponentType<HTMLAttributes<HTMLElement>>;
const stop = (event: MouseEvent) => event.stopPropagation();

/** On a phone, a tap on an input doesn't press what the input lies in. */
export const TextInput = (props: HTMLAttributes<HTMLElement>) => <Input onClick={stop} {...props} />;
