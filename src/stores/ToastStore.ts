import type { ReactNode } from 'react';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { AppError } from '@/services/AppError';
import { isOutcomeUnknown } from '@/services/confirmChange';
import { failureKey, failureText } from '@/services/failureText';

/** The value for the first marker of a message's text. */
type ToastValue = string | number | readonly (string | number)[];

const DISPLAY_TIME = 5000;

/** Typed callers can't pass a wrong argument. Whoever does gets a failure in place of the answer, and no toast. */
const wrongArgument = (method: string) => AppError.type('ToastStore', method) as never;

/** A message with a namespace, such as "Button.press", has its text below the prefix. */
const textKey = (prefix: string, key: string): string =>
  prefix && key.includes('.') ? `${prefix}.${key}` : key;

/** The one short message at the top of the screen. A new one takes the place of the one before. */
export const ToastStore = createStore(
  class ToastStore extends BaseStore {
    static override readonly byReference = ['hint', 'inject'];

    color!: string;
    icon!: string;
    /** A text key, or content that the caller made. */
    hint!: ReactNode;
    inject!: ToastValue;
    /** Whom or what the message is about, where that is out of sight. */
    about!: string;
    link!: string;
    opacity!: number;
    translateY!: number;
    ms!: number;

    #hideTimer: ReturnType<typeof setTimeout> | undefined;
    /** The app is out of sight, as it is without a network. */
    #isHidden = false;
    /** Somebody has signed out, and nobody has done anything since: whatever speaks now began before. */
    #isSilent = false;

    override factory() {
      clearTimeout(this.#hideTimer);
      this.#isSilent = false;
      this.color = 'black';
      this.icon = 'md-checkmark';
      this.hint = 'This is a placeholder text';
      this.inject = '';
      this.about = '';
      this.link = '';
      this.ms = DISPLAY_TIME;
      this.kill();
    }

    /** To be called at a sign-out. */
    mute() {
      this.#isSilent = true;
    }

    /** Somebody begins something, and is to hear of it. */
    unmute() {
      this.#isSilent = false;
      // Otherwise it would cover the next page once the fields are filled in.
      if (this.hint === 'Error.Button.press') this.kill();
    }

    /** Lets the one message through that tells of the sign-out itself. */
    showWhileMuted<Answer>(tell: () => Answer): Answer {
      const isSilent = this.#isSilent;
      this.#isSilent = false;
      const answer = tell();
      this.#isSilent = isSilent;
      return answer;
    }

    /** Names whom or what the message is about, for who can't see that. */
    setSubject(about: string) {
      if (!this.#isSilent) this.about = about;
    }

    custom(
      color: string,
      icon: string,
      hint: ReactNode,
      inject?: ToastValue,
      link?: string,
      ms = DISPLAY_TIME,
    ): false | undefined {
      if (typeof color !== 'string' || typeof icon !== 'string') return false;
      if (this.#isSilent) return undefined;
      this.color = color;
      this.icon = icon;
      this.hint = hint;
      this.inject = inject ?? '';
      this.about = '';
      this.link = link ?? '';
      this.ms = ms;
      this.animate();
      return undefined;
    }

    /** Answers false, so that an action that failed can end with it. */
    error(key: string, inject?: ToastValue, link?: string, prefix = 'Error', ms?: number): false {
      if (typeof key !== 'string') return wrongArgument('error');
      this.custom('red', 'ios-alert', textKey(prefix, key), inject, link, ms);
      return false;
    }

    /** Says why something failed. `general` names the text in "Error" that says what did. */
    failure(failure: unknown, general?: string): false {
      if (isOutcomeUnknown(failure)) {
        this.warn(failureText(failure));
        return false;
      }
      const key = failureKey(failure, general);
      return key ? this.error(key, undefined, undefined, '') : false;
    }

    /** Answers true, so that an action that succeeded can end with it. */
    success(key: ReactNode, inject?: ToastValue, link?: string, prefix = 'Success', ms?: number): true {
      if (!key) return wrongArgument('success');
      const hint = typeof key === 'string' ? textKey(prefix, key) : key;
      this.custom('violet', 'ios-checkmark-circle', hint, inject, link, ms);
      return true;
    }

    warn(key: ReactNode, inject?: ToastValue, link?: string, ms?: number): true {
      if (!key) return wrongArgument('warn');
      this.custom('yellow', 'ios-alert', key, inject, link, ms);
      return true;
    }

    info(key: string, inject?: ToastValue, link?: string): true {
      if (typeof key !== 'string') return wrongArgument('info');
      this.custom('black', 'ios-information-circle', `Info.${key}`, inject, link);
      return true;
    }

    /** Shows the message for its own time, whatever was left of the one before. */
    animate() {
      this.opacity = 1;
      this.translateY = 0;
      clearTimeout(this.#hideTimer);
      if (!this.#isHidden) this.#hideTimer = setTimeout(this.kill, this.ms || DISPLAY_TIME);
    }

    /** What is said while the app is out of sight has its time once that shows again. */
    followSight(isHidden: boolean) {
      this.#isHidden = isHidden;
      if (this.opacity) this.animate();
    }

    kill() {
      this.opacity = 0;
      this.translateY = 84;
    }
  },
);
