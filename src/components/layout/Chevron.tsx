import ChevronRightIcon from 'lucide-react-native/icons/chevron-right';

/** Ends a row that leads somewhere. */
export const Chevron = ({ color = '#B8BCC4' }: { color?: string }) => <ChevronRightIcon size={16} color={color} />;
