import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useStores } from '~/stores/useStores';

type Content = ReactNode | (() => ReactNode);

interface PermissionGateProps {
  /** The permission code that the content needs. */
  value: string;
  children?: Content;
  /** Shown without the permission. */
  error?: Content;
}

/** Shows its content only to people who may use it. */
export const PermissionGate = observer(function PermissionGate({ value, children, error }: PermissionGateProps) {
  const { permissionStore } = useStores();
  const content = permissionStore.checkPermission(value) ? children : error;
  return typeof content === 'function' ? content() : content;
});
