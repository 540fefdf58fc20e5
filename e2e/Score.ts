const NAMES_SHOWN = 4;

export const wordsOf = (complaints: readonly string[]) => complaints.slice(0, 4).join('\n    ');

/** What passed and what failed. One fault fails many checks, so they are told by their complaints. */
export class Score {
  private passed = 0;
  private readonly failures = new Map<string, string[]>();

  add(name: string, complaints: readonly string[]) {
    const said = wordsOf(complaints);
    if (said) this.failures.set(said, [...(this.failures.get(said) ?? []), name]);
    else this.passed++;
  }

  /** Whether a check has failed of just these before. */
  knows(complaints: readonly string[]) {
    return this.failures.has(wordsOf(complaints));
  }

  /** Prints the failures, and answers whether something was checked and all of it passed. */
  report() {
    for (const [said, names] of this.failures) {
      const more = names.length > NAMES_SHOWN ? [`… 共 ${names.length} 项`] : [];
      console.error(`\n✗ ${[...names.slice(0, NAMES_SHOWN), ...more].join('\n✗ ')}\n    ${said}`);
    }
    const failed = [...this.failures.values()].flat().length;
    console.log(`\n${this.passed} passed, ${failed} failed`);
    return failed === 0 && this.passed > 0;
  }
}
