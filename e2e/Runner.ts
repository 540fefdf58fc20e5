import type { Tab } from './Tab';
import type { Outcome } from './types';

export interface Check {
  name: string;
  run(tab: Tab): Promise<Outcome>;
}

const NAMES_SHOWN = 4;

/** Runs checks side by side and keeps the score. */
export class Runner {
  private passed = 0;
  /** The names of the checks that failed, by what they complained of. */
  private readonly failures = new Map<string, string[]>();

  constructor(private readonly tabs: readonly Tab[]) {}

  /** The outcomes, in the order of the checks. */
  async run(title: string, checks: readonly Check[]) {
    const began = performance.now();
    const outcomes: Outcome[] = [];
    let next = 0;
    await Promise.all(
      this.tabs.map(async (tab) => {
        for (let at = next++; at < checks.length; at = next++) outcomes[at] = await checks[at].run(tab);
      }),
    );
    for (const [at, check] of checks.entries()) {
      if (this.isNews(outcomes[at])) outcomes[at] = await this.runAlone(check, outcomes[at]);
      this.score(check.name, outcomes[at].complaints);
    }
    if (checks.length)
      console.log(`${title}：${checks.length} 项，${((performance.now() - began) / 1000).toFixed(0)} 秒`);
    return outcomes;
  }

  score(name: string, complaints: readonly string[]) {
    if (!complaints.length) this.passed++;
    else {
      const said = wordsOf(complaints);
      this.failures.set(said, [...(this.failures.get(said) ?? []), name]);
    }
  }

  /** Prints the failures, and answers whether all went well. */
  report() {
    for (const [said, names] of this.failures) {
      const more = names.length > NAMES_SHOWN ? [`… 共 ${names.length} 项`] : [];
      console.error(`\n✗ ${[...names.slice(0, NAMES_SHOWN), ...more].join('\n✗ ')}\n    ${said}`);
    }
    const failed = [...this.failures.values()].flat().length;
    console.log(`\n${this.passed} passed, ${failed} failed`);
    return failed === 0;
  }

  /** What another check has failed of twice needs no second try. */
  private isNews({ complaints }: Outcome) {
    return complaints.length > 0 && !this.failures.has(wordsOf(complaints));
  }

  /** In a new page, since React says some things only once. */
  private async runAlone(check: Check, first: Outcome) {
    const [tab] = this.tabs;
    await tab.close();
    const second = await check.run(tab);
    if (!second.complaints.length) console.log(`第二次才通过：${check.name}\n    ${wordsOf(first.complaints)}`);
    return second;
  }
}

const wordsOf = (complaints: readonly string[]) => complaints.slice(0, 4).join('\n    ');
