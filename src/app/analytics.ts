import { AppState, Platform } from 'react-native';
import { settings } from '~/settings';

interface Event {
  event: 'appStart' | 'appEnd' | 'click' | 'screen';
  time: number;
  screen?: string;
}

const BATCH = 20;

/** Counts starts, ends, taps and screens, never what people type or see. */
class Analytics {
  private queue: Event[] = [];
  private screen?: string;
  private started = false;

  start() {
    if (this.started || !settings.analyticsUrl) return;
    this.started = true;
    this.track('appStart');
    AppState.addEventListener('change', (state) => {
      if (state === 'active') this.track('appStart');
      if (state === 'background') {
        this.track('appEnd');
        this.send();
      }
    });
  }

  showScreen(name: string) {
    if (name === this.screen) return;
    this.screen = name;
    this.track('screen');
  }

  click() {
    this.track('click');
  }

  private track(event: Event['event']) {
    if (!this.started) return;
    this.queue.push({ event, time: Date.now(), screen: this.screen });
    if (this.queue.length >= BATCH) this.send();
  }

  /** A report that doesn't get through is dropped: it is worth less than the person's connection. */
  private send() {
    const events = this.queue;
    this.queue = [];
    fetch(`${settings.analyticsUrl}/resource/analyse/report`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ os: Platform.OS, events }),
    }).catch(() => {});
  }
}

export const analytics = new Analytics();
