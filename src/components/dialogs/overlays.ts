import { action, observable, observableRef } from 'mobx';
import type { ReactNode } from 'react';
import { onNextScreen } from '~/navigation/navigate';

interface Layer {
  key: number;
  render: () => ReactNode;
  /** Of a layer that waits for the person's answer: ends it without one. */
  cancel?: () => void;
}

/**
 * A phone draws a modal above everything else of the app, so a message can be seen only when it is drawn
 * inside the topmost one. Each modal and each showing of the module therefore has a host for what is said
 * and shown from code.
 */
class Overlays {
  @observableRef accessor hosts: readonly number[] = [];
  @observableRef accessor layers: readonly Layer[] = [];
  @observable private accessor lastKey = 0;
  private readonly homes = new WeakMap<object, number>();

  @action addHost() {
    const host = ++this.lastKey;
    this.hosts = [...this.hosts, host];
    return host;
  }

  @action removeHost(host: number) {
    this.hosts = this.hosts.filter((one) => one !== host);
  }

  isTop(host: number) {
    return this.hosts[this.hosts.length - 1] === host;
  }

  /** Whatever opens a modal of its own stays in the host that was on top when it came. */
  isHome(host: number, content: object) {
    const home = this.homes.get(content);
    if (home === undefined || !this.hosts.includes(home)) {
      this.homes.set(content, this.hosts[this.hosts.length - 1]);
    }
    return this.homes.get(content) === host;
  }

  @action add(render: Layer['render'], cancel?: () => void) {
    const layer = { key: ++this.lastKey, render, cancel };
    this.layers = [...this.layers, layer];
    return () => this.remove(layer);
  }

  @action remove(layer: Layer) {
    this.layers = this.layers.filter((one) => one !== layer);
  }
}

export const overlays = new Overlays();

/**
 * Shows something above the current screen from code; the answer takes it away. What waits for the person, and so has a
 * `cancel`, ends when they go on to another screen.
 */
export function showLayer(render: Layer['render'], cancel?: () => void) {
  const remove = overlays.add(render, cancel);
  const stop = cancel && onNextScreen(cancel);
  return () => {
    stop?.();
    remove();
  };
}
