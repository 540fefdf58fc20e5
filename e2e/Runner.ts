import { Score, wordsOf } from './Score';
import type { Tab } from './Tab';
import type { Outcome } from './types';

export interface Check {
  name: string;
  run(tab: Tab): Promise<Outcome>;
}

const secondsSince = (start: number) => Math.round((performance.now() - start) / 1000);

/** Runs checks side by side, and those that fail once more. */
export class Runner {
  readonly score = new Score();

  constructor(private readonly tabs: readonly Tab[]) {}

  /** The outcomes, in the order of the checks. */
  async run(title: string, checks: readonly Check[]) {
    const began = performance.now();
    const outcomes: Outcome[] = [];
    let next = 0;
    let slowest = { name: '', seconds: -1 };
    await Promise.all(
      this.tabs.map(async (tab) => {
        for (let at = next++; at < checks.length; at = next++) {
          const start = performance.now();
          outcomes[at] = await checks[at].run(tab);
          const seconds = secondsSince(start);
          if (seconds > slowest.seconds) slowest = { name: checks[at].name, seconds };
        }
      }),
    );
    for (const [at, check] of checks.entries()) {
      const { complaints } = outcomes[at];
      // What another check has failed of twice needs no second try.
      if (complaints.length && !this.score.knows(complaints)) outcomes[at] = await this.runAlone(check, complaints);
      this.score.add(check.name, outcomes[at].complaints);
    }
    if (checks.length) {
      console.log(
        `${title}：${checks.length} 项，${secondsSince(began)} 秒（最慢 ${slowest.seconds} 秒：${slowest.name}）`,
      );
    }
    return outcomes;
  }

  /** In a new page, since React says some things only once. */
  private async runAlone(check: Check, before: readonly string[]) {
    const [tab] = this.tabs;
    await tab.close();
    const outcome = await check.run(tab);
    if (!outcome.complaints.length) console.log(`第二次才通过：${check.name}\n    ${wordsOf(before)}`);
    return outcome;
  }
}
