import { hasBackStep } from '@/device/backSteps';
import { hasTypedWords } from '@/device/typedWords';
import { createStore, SimpleStore } from '@/lib/BaseStore';
import { ModalStore } from './ModalStore';
import { NavigationStore } from './NavigationStore';

export interface Prompt {
  /** Whether there is still something to ask or to tell here. One that isn't due lets others pass. */
  isDue?: () => unknown;
  /** The next one waits for the end of it, and then for the screen. */
  open: () => unknown;
}

/** Free for two looks in a row: nobody is in the middle of a press. */
const LOOK_MS = 500;

/** On the way to a payment nobody is asked anything else. */
const isPaying = () => /\/(checkout|safety|payment)$/.test(NavigationStore.route);

const isScreenFree = () => !hasBackStep() && ModalStore.isEveryIdle && !hasTypedWords() && !isPaying();

/**
 * Whatever opens by itself, be it a dialog, a tour or a question of the browser, waits here in one line until the screen is
 * free:
 *
 *     useEffect(() => PromptStore.wait('welcome', { open: () => ModalStore.pending('welcome') }), []);
 *
 * What answers a press opens at once, without a turn.
 */
export const PromptStore = createStore(
  class PromptStore extends SimpleStore {
    static override readonly byReference = ['line'];

    private line!: Map<string, Prompt>;
    #timer: ReturnType<typeof setInterval> | undefined;
    #wasFree = false;
    #isOpening = false;

    /** The next user is asked nothing that was meant for the one before. */
    override factory() {
      this.line = new Map();
      this.rest();
    }

    /** One of the same name gives its place to this one. The answer leaves the line, as a screen does that closes. */
    wait(name: string, prompt: Prompt): () => void {
      const { line } = this;
      line.set(name, prompt);
      this.#timer ??= setInterval(this.look, LOOK_MS);
      return () => {
        if (line.get(name) === prompt) line.delete(name);
      };
    }

    private look() {
      const isFree = !this.#isOpening && isScreenFree();
      const next = isFree && this.#wasFree && [...this.line].find(([, { isDue }]) => !isDue || isDue());
      this.#wasFree = isFree && !next;
      if (next) {
        const [name, prompt] = next;
        this.line.delete(name);
        void this.open(prompt);
      }
      if (this.line.size === 0) this.rest();
    }

    private rest() {
      clearInterval(this.#timer);
      this.#timer = undefined;
      this.#wasFree = false;
    }

    private async open(prompt: Prompt) {
      this.#isOpening = true;
      try {
        await prompt.open();
      } catch (failure) {
        console.error('What was to open by itself has failed', failure);
      }
      this.#isOpening = false;
    }
  },
);
