import { reaction } from 'mobx';
import type { RootStore } from './RootStore';

interface CartAccess<Cart> {
  take: () => Cart;
  /** Without a cart an empty one begins. */
  put: (cart?: Cart) => void;
  /** What was picked in one project must not be sent for the next. */
  empty: () => void;
}

/**
 * Carts outlive their screens. Each project has its own, since the host may show the module for another one above;
 * when the person changes the project by hand, the cart is emptied.
 */
export function keepCartByProject<Cart>(root: RootStore, { take, put, empty }: CartAccess<Cart>) {
  const carts = new Map<string, Cart>();
  reaction(
    () => ({ projectId: String(root.projectId ?? ''), switches: root.switches }),
    (now, before) => {
      if (!before.projectId || now.projectId === before.projectId) return;
      if (now.switches !== before.switches) {
        carts.clear();
        empty();
      } else {
        carts.set(before.projectId, take());
        put(carts.get(now.projectId));
      }
    },
  );
}
