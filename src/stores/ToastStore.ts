import type { ReactNode } from 'react';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { AppError } from '@/services/AppError';
import { isOutcomeUnknown } from '@/services/confirmChange';
import { failureKey, failureText } from '@/services/failureText';

/** Value or values for the placeholders of the text. */
type ToastValue = string | number | readonly (string | number)[];

const DISPLAY_TIME = 5000;

/** Returns an error value instead of showing a toast. Only untyped code can pass invalid arguments. */
const invalidArgument = (method: string) => AppError.type('ToastStore', method) as never;

/** Adds the prefix to keys with a namespace: "Button.press" becomes "Error.Button.press". */
const textKey = (prefix: string, key: string): string =>
  prefix && key.includes('.') ? `${prefix}.${key}` : key;

/** The short message at the top of the screen. A new one replaces the previous one. */
export const ToastStore = createStore(
  class ToastStore extends BaseStore {
    static override readonly byReference = ['hint', 'inject'];

    color!: string;
    icon!: string;
    /** Text key or element. */
    hint!: ReactNode;
    inject!: ToastValue;
    /** Name of the person or item that the message is about, for users who have left its page. */
    about!: string;
    link!: string;
    opacity!: number;
    translateY!: number;
    ms!: number;

    #hideTimer: ReturnType<typeof setTimeout> | undefined;
    /** True while the app isn't visible, for example when offline. */
    #isHidden = false;
    /** True from a sign-out until the next click: messages of earlier requests are dropped. */
    #isMuted = false;

    override factory() {
      clearTimeout(this.#hideTimer);
      this.#isMuted = false;
      this.color = 'black';
      this.icon = 'md-checkmark';
      this.hint = 'This is a placeholder text';
      this.inject = '';
      this.about = '';
      this.link = '';
      this.ms = DISPLAY_TIME;
      this.kill();
    }

    /** Drops all messages until the next user action. Called at sign-out. */
    mute() {
      this.#isMuted = true;
    }

    /** Shows messages again. Called when the user starts an action. */
    unmute() {
      this.#isMuted = false;
      // Closes the hint about missing input, which would otherwise cover the next page.
      if (this.hint === 'Error.Button.press') this.kill();
    }

    /** Shows a message although messages are muted, such as the one about the sign-out itself. */
    showWhileMuted<Result>(show: () => Result): Result {
      const isMuted = this.#isMuted;
      this.#isMuted = false;
      const result = show();
      this.#isMuted = isMuted;
      return result;
    }

    /** Names the person or item that the current message is about. Call it if the user has left the page. */
    setSubject(subject: string) {
      if (!this.#isMuted) this.about = subject;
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
      if (this.#isMuted) return undefined;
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

    /** Returns false, so that a failed action can end with `return ToastStore.error(…)`. */
    error(key: string, inject?: ToastValue, link?: string, prefix = 'Error', ms?: number): false {
      if (typeof key !== 'string') return invalidArgument('error');
      this.custom('red', 'ios-alert', textKey(prefix, key), inject, link, ms);
      return false;
    }

    /**
     * Shows the reason for a failure. `fallback` is a text key below "Error" that describes the failed
     * action.
     */
    failure(failure: unknown, fallback?: string): false {
      if (isOutcomeUnknown(failure)) {
        this.warn(failureText(failure));
        return false;
      }
      const key = failureKey(failure, fallback);
      return key ? this.error(key, undefined, undefined, '') : false;
    }

    /** Returns true, so that a successful action can end with `return ToastStore.success(…)`. */
    success(key: ReactNode, inject?: ToastValue, link?: string, prefix = 'Success', ms?: number): true {
      if (!key) return invalidArgument('success');
      const hint = typeof key === 'string' ? textKey(prefix, key) : key;
      this.custom('violet', 'ios-checkmark-circle', hint, inject, link, ms);
      return true;
    }

    warn(key: ReactNode, inject?: ToastValue, link?: string, ms?: number): true {
      if (!key) return invalidArgument('warn');
      this.custom('yellow', 'ios-alert', key, inject, link, ms);
      return true;
    }

    info(key: string, inject?: ToastValue, link?: string): true {
      if (typeof key !== 'string') return invalidArgument('info');
      this.custom('black', 'ios-information-circle', `Info.${key}`, inject, link);
      return true;
    }

    /** Shows the message and restarts the timer. */
    animate() {
      this.opacity = 1;
      this.translateY = 0;
      clearTimeout(this.#hideTimer);
      if (!this.#isHidden) this.#hideTimer = setTimeout(this.kill, this.ms || DISPLAY_TIME);
    }

    /** Messages shown while the app isn't visible start their timer when it's visible again. */
    setAppHidden(isHidden: boolean) {
      this.#isHidden = isHidden;
      if (this.opacity) this.animate();
    }

    kill() {
      this.opacity = 0;
      this.translateY = 84;
    }
  },
);
