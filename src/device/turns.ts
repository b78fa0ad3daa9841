import { latestOnly } from '@/lib/latestOnly';
import { hasBackStep } from './backSteps';
import { hasTypedWords } from './typedWords';

/** Something that opens by itself: a dialog, a tour, or a question of the browser. */
export interface Prompt<Prepared = unknown> {
  /** Whether there is still something to ask or to tell here. One that isn't due lets others pass. */
  isDue?: () => unknown;
  /** The end of something that the user has begun, or somebody who waits for the user: it comes before all that is uninvited. */
  isAnswer?: boolean;
  /**
   * It helps at any visit of the page. So it comes at one on which nothing else has opened by itself, and not when somebody
   * has just achieved something there.
   */
  canWait?: boolean;
  /** What takes its time comes first: by then the person may be elsewhere, and nothing opens. */
  prepare?: () => Promise<Prepared>;
  /** The next one waits for the end of it, and then for the screen. Answers false when there was nothing to open after all. */
  open(prepared: Prepared): unknown;
  /** It was taken away again before anybody answered: what `open` has noted as asked is still to be asked. */
  forget?(): unknown;
}

/** Takes away what is still open, and answers whether anything was. */
type TakeAway = () => boolean;

interface Hold {
  isBusy: () => boolean;
  /** Asked right after something has opened by itself. */
  remember?: () => TakeAway;
}

type Turn = Prompt & {
  /** Whether the user is still here for whom it waits. */
  isCurrent: () => boolean;
  hasLeft?: boolean;
};

/** The screen has to be free for two looks in a row: nobody is in the middle of a press. */
const LOOK_MS = 500;

const line = new Map<string, Turn>();

const pageNow = () => window.location.pathname.replace(/\/$/, '');

const holds: Hold[] = [hasBackStep, hasTypedWords].map((isBusy) => ({ isBusy }));

let timer: ReturnType<typeof setInterval> | undefined;
let wasFree = false;
let isOpening = false;
/** What the last turn has opened, and on which page. */
let opened: { name: string; turn: Turn; page: string; takeAway: TakeAway; endPeace?: () => void } | undefined;

/** The page that has had its window for this visit, or needs none. The pages below it are part of the visit. */
let calm: { page: string; isThere: boolean; isCurrent: () => boolean } | undefined;

const isAt = (page: string) => `${pageNow()}/`.startsWith(`${page}/`);

/**
 * Somebody has achieved something that leads to this page, such as a new group: what can wait isn't asked there before the
 * next visit. The answer takes that back.
 */
export function leaveInPeace(page: string): () => void {
  const before = calm;
  const peace = { page, isThere: isAt(page), isCurrent: latestOnly().start() };
  calm = peace;
  return () => {
    if (calm === peace) calm = before;
  };
}

/** Nothing opens by itself while `isBusy` says so. */
export function holdTurns(isBusy: () => boolean, remember?: () => TakeAway): void {
  holds.push({ isBusy, remember });
}

/** Something that holds for as long as anybody says so. */
function holding() {
  let count = 0;
  return {
    isOn: () => count > 0,
    /** Gives the way to end it. */
    begin: () => {
      count += 1;
      return () => {
        count -= 1;
      };
    },
  };
}

const failure = holding();
/** For what says that something has failed: as long as it stands, people get answers only. */
export const holdUninvited = failure.begin;

const start = holding();
/** For the user's start: until it is over, what can't wait may still join the line, and comes first. */
export const holdPatient = start.begin;

const isScreenFree = () => !holds.some(({ isBusy }) => isBusy());

const isDue = ({ isDue: ask, isAnswer, canWait }: Prompt): boolean =>
  (isAnswer || !failure.isOn()) &&
  !(canWait && (start.isOn() || (calm?.isCurrent() && isAt(calm.page)))) &&
  (!ask || Boolean(ask()));

const rankOf = ({ isAnswer, canWait }: Prompt): number => (isAnswer ? 0 : canWait ? 2 : 1);

async function open(name: string, turn: Turn): Promise<void> {
  isOpening = true;
  try {
    const page = pageNow();
    let prepared: unknown;
    if (turn.prepare) {
      prepared = await turn.prepare();
      const isWanted = line.get(name) === turn && turn.isCurrent() && isDue(turn);
      // Otherwise it waits for its next turn, if it still has one.
      if (!isWanted || !isScreenFree() || pageNow() !== page) return;
    }
    line.delete(name);
    const ending = turn.open(prepared);
    const ways = holds.flatMap(({ remember }) => remember?.() ?? []);
    const opening: typeof opened = {
      name,
      turn,
      page,
      takeAway: () => ways.filter((takeAway) => takeAway()).length > 0,
    };
    opened = opening;
    const isShown = (await ending) !== false;
    // A press may have taken it back meanwhile.
    if (isShown && isAt(page) && line.get(name) !== turn) opening.endPeace = leaveInPeace(page);
  } catch (failure) {
    if (line.get(name) === turn) line.delete(name);
    console.error('What was to open by itself has failed', failure);
  } finally {
    isOpening = false;
  }
}

/** Takes away what has opened by itself, if it is still open. It waits for another turn. */
function takeBack({ name, turn, takeAway, endPeace }: NonNullable<typeof opened>): void {
  opened = undefined;
  if (!takeAway()) return;
  endPeace?.();
  turn.forget?.();
  if (!turn.hasLeft && !line.has(name)) join(name, turn);
}

window.addEventListener(
  'click',
  () => {
    // What was pressed may still be on its way.
    wasFree = false;
    // Whoever presses something while it only just appears hasn't seen it: it would cover what they have opened.
    if (opened && !hasBackStep()) takeBack(opened);
  },
  true,
);

/**
 * What has opened by itself doesn't follow people to another page, where it may only just appear: its code can be late.
 * Called for every new address, before the page shows.
 */
export function leaveOpenedBehind(): void {
  if (calm && isAt(calm.page)) calm.isThere = true;
  else if (calm?.isThere) calm = undefined;
  if (opened && opened.page !== pageNow()) takeBack(opened);
}

function look(): void {
  for (const [name, { isCurrent }] of line) if (!isCurrent()) line.delete(name);
  const isFree = !isOpening && isScreenFree();
  const due = isFree && wasFree ? [...line].filter(([, turn]) => isDue(turn)) : [];
  const [next] = due.sort(([, one], [, other]) => rankOf(one) - rankOf(other));
  wasFree = isFree && !next;
  if (next) void open(...next);
  if (line.size === 0) clearInterval(timer);
}

function join(name: string, turn: Turn): void {
  if (line.size === 0) wasFree = false;
  line.set(name, turn);
  clearInterval(timer);
  timer = setInterval(look, LOOK_MS);
}

/**
 * Whatever opens by itself waits here in one line until the screen is free:
 *
 *     useEffect(() => waitForTurn('welcome', { open: () => ModalStore.pending('welcome') }), []);
 *
 * Of two with one name only the later waits, and none for somebody who has signed out. The answer leaves the line, as a
 * screen does that closes. What answers a press opens at once, without a turn.
 */
export function waitForTurn<Prepared>(name: string, prompt: Prompt<Prepared>): () => void {
  const turn: Turn = { ...(prompt as Prompt), isCurrent: latestOnly().start() };
  join(name, turn);
  return () => {
    turn.hasLeft = true;
    if (line.get(name) === turn) line.delete(name);
  };
}
