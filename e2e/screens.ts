import { faults } from '../preview/service/types';
import type { Check, Runner } from './Runner';
import type { Button, Hurry, Sample, Visit } from './types';

const DEPTH = 2;
/** These do whatever the dialog was opened for. */
const ANSWERS = /^(确定|确认|删除|保存|提交)/;
/** These are tapped a step deeper, once something has been chosen. */
const LEADS_ON = /^(确定|确认|保存|提交|生成|下一步|完成|选好了|发布|删除|移除)/;

const hurries: Record<Hurry, string> = { leaves: '马上返回', tapsAgain: '再点一下', goesOn: '打开另一页' };

function nameOf({ sample: { route, params }, fault, taps = [], hurry }: Visit) {
  const opened = [route, params.slice(0, 60), fault && `service=${fault}`].filter(Boolean).join(' ');
  return [opened, ...taps.map(({ label }) => label || '（无字）'), hurry && hurries[hurry]].filter(Boolean).join(' → ');
}

const checkOf = (visit: Visit): Check => ({ name: nameOf(visit), run: (tab) => tab.visit(visit) });

/** Opens each sample as the host would: once as it should be, and once under each fault of the service. */
export async function openScreens(runner: Runner, samples: readonly Sample[]) {
  const visits = samples.flatMap((sample) => [undefined, ...faults].map((fault) => ({ sample, fault })));
  await runner.run('打开页面', visits.map(checkOf));
}

/** Opens each sample, and above it another one of its kind, which must leave nothing behind. */
export async function openTwins(runner: Runner, samples: readonly Sample[]) {
  const visits = samples.map((sample) => ({ sample, taps: [], hasTwin: true }));
  await runner.run('上面再开同一页', visits.map(checkOf));
}

/** Taps each button of a route once, whichever of its samples shows it first. Answers what may be worth a look. */
export async function tapButtons(runner: Runner, samples: readonly Sample[]) {
  const tapped = new Set<string>();
  const reached = new Set<string | undefined>();
  const notes = { idle: [] as string[], lost: [] as string[] };
  const hurried: Visit[] = [];

  const isNew = (route: string, button: Button, opener?: Button) => {
    const key = JSON.stringify([route, button, ANSWERS.test(button.label) && opener?.kind]);
    return !tapped.has(key) && tapped.add(key);
  };

  let visits = samples.map((sample) => ({ sample, taps: [] as Button[] }));
  for (let depth = 0; depth <= DEPTH + 1; depth++) {
    const checks = visits.map((visit) => checkOf({ ...visit, listsButtons: depth <= DEPTH }));
    const outcomes = await runner.run(depth ? `点第 ${depth} 下` : '寻找按钮', checks);
    visits = visits.flatMap(({ sample, taps }, at) => {
      const { complaints, lastTap, isWaiting, takesOneOut, ledTo, buttons = [] } = outcomes[at];
      if (isWaiting) for (const hurry of Object.keys(hurries) as Hurry[]) hurried.push({ sample, taps, hurry });
      else if (takesOneOut) hurried.push({ sample, taps, hurry: 'tapsAgain' });
      reached.add(ledTo);
      if (lastTap === 'idle' || lastTap === 'lost') notes[lastTap].push(nameOf({ sample, taps }));
      // Another route's buttons are tapped from its own samples; the tabs of a workspace have none.
      const isElsewhere = ledTo && sample.route !== 'MainTab' && sample.route !== 'PersonalProject';
      if (complaints.length || lastTap === 'lost' || isElsewhere) return [];
      return buttons
        .filter(({ label }) => depth < DEPTH || LEADS_ON.test(label))
        .filter((button) => isNew(sample.route, button, taps.at(-1)))
        .map((button) => ({ sample, taps: [...taps, button] }));
    });
  }
  const routes = new Set(samples.filter(({ feature }) => feature).map(({ route }) => route));
  return {
    hurried,
    notes: {
      点了没有变化: notes.idle,
      重新打开后没找到的按钮: notes.lost,
      没有哪一下点到的页面: [...routes].filter((route) => !reached.has(route)),
    },
  };
}

/** Repeats, on a slow network, the taps that somebody in a hurry doesn't wait for. */
export async function hurry(runner: Runner, visits: readonly Visit[]) {
  await runner.run('赶时间', visits.map(checkOf));
}
