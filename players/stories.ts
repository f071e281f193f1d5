import { phone } from '@/platform/phone.web';

const { PLAY, SEEDS = '1-3', LEAVE_OUT, SHRINK, TRACE, PART = '1/1' } = process.env;

/** Who plays, and what happens then, in the words that play it again. */
export type Story = [who: string, ...steps: string[]];

type Player = {
  stories: () => Iterable<Story> | AsyncIterable<Story>;
  begin: (who: string) => Promise<unknown>;
  take?: (step: string) => Promise<unknown>;
};

let faults: string[] = [];

/** Begins with the kind of fault. Those that the pattern `LEAVE_OUT` matches may be. */
export function fault(what: string) {
  tell(`FAULT ${what}`);
  if (!LEAVE_OUT || !new RegExp(LEAVE_OUT).test(what)) faults.push(what);
}

/** Only `TRACE` wants to know. */
export function tell(line: string) {
  if (TRACE) say(`${new Date().toISOString().slice(5, 19)} ${line}`);
}

function say(text: string) {
  process.stdout.write(`${text}\n`);
}

/** Plays this process's part of the stories. Each ends with its first fault, and with the line that plays it again. */
export function playAll({ stories, begin, take }: Player) {
  test(
    'nothing is found',
    async () => {
      const name = /(\w+)\.player/.exec(expect.getState().testPath ?? '')?.[1];
      const [part = 1, parts = 1] = PART.split('/').map(Number);
      let [count, played, finds] = [0, 0, 0];
      for await (const story of stories()) {
        if (count++ % parts !== part - 1) continue;
        played++;
        const found = await play(story);
        if (found.faults.length === 0) continue;
        finds++;
        const { faults, steps } = SHRINK ? await shrink(found) : found;
        say(`${faults.join('\n')}\n  PLAY='${steps.join('; ')}' npm run players -- ${name}`);
      }
      if (played > 0) say(`${name}: ${played} played, ${finds} with faults`);
      expect(finds).toBe(0);
    },
    2 ** 31 - 1,
  );

  async function play([who, ...steps]: Story) {
    faults = [];
    const taken: Story = [who];
    try {
      await begin(who);
      noticeCrashes();
      for (const step of steps) {
        if (faults.length > 0) break;
        tell(`--- ${step}`);
        taken.push(step);
        await take?.(step);
        noticeCrashes();
      }
    } catch (error) {
      fault(`stuck: ${error instanceof Error ? error.stack : error}`);
    }
    return { faults: [...new Set(faults)], steps: taken };
  }

  /** Leaves out as many steps as it can, first many at once, while the same kind of fault still comes. */
  async function shrink(found: Awaited<ReturnType<typeof play>>) {
    let shortest = found;
    const kind = found.faults[0]?.split(':')[0];
    for (const size of [8, 4, 2, 1]) {
      for (let at = 0; at < shortest.steps.length - 1; ) {
        const [who, ...steps] = shortest.steps;
        const shorter = await play([who, ...steps.toSpliced(at, size)]);
        if (shorter.faults.some(what => what.startsWith(`${kind}:`))) shortest = shorter;
        else at += size;
      }
    }
    return shortest;
  }
}

/** Screens that could not be drawn. */
function noticeCrashes() {
  for (const error of phone.crashReporter.errors) fault(`crash: ${error}`);
}

/** The story that is played again, or one for each seed. */
export function atRandom(plan: (seed: number) => Story): Story[] {
  const [who, ...steps] = PLAY?.split('; ') ?? [];
  if (who) return [[who, ...steps]];
  return SEEDS.split(',').flatMap((range: string) => {
    const [first = 0, last = first] = range.split('-').map(Number);
    return Array.from({ length: last - first + 1 }, (_, index) => {
      takeDice(first + index);
      return plan(first + index);
    });
  });
}

let state = 1;

/** What is thrown from now on depends on the seed alone. */
export function takeDice(seed: number) {
  state = ((Math.imul(seed, 2_654_435_761) >>> 0) % 2_147_483_646) + 1;
  for (let burnt = 0; burnt < 3; burnt++) dice();
}

/** From 0 to 1. */
export function dice(): number {
  state = (state * 48_271) % 2_147_483_647;
  return state / 2_147_483_647;
}

export const pick = <Thing>(things: readonly Thing[]) => things[Math.floor(dice() * things.length)] as Thing;
