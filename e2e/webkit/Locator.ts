import { type Finder, hasText, type Text } from './finder';
import { findClickPoint, readElement } from './inPage';
import { type FilePayload, movePointer, type Point, pathOf, pressElement, typeInto } from './input';
import { Locating } from './Locating';
import type { Page } from './Page';
import { NotReady, retryUntilReady } from './retryUntilReady';

type ElementFunction<Arg, Result> = (finder: Finder, element: HTMLElement, arg: Arg) => Result;

interface WaitOptions {
  timeout?: number | undefined;
}

const isVisible = (finder: Finder, element: HTMLElement) =>
  finder.elementState(element, 'visible', true).matches;
const isChecked = (finder: Finder, element: HTMLElement) =>
  finder.elementState(element, 'checked', true).matches;

/** Implements Playwright's `Locator`. */
export class Locator extends Locating<Locator> {
  constructor(
    private readonly ofPage: Page,
    private readonly frames: readonly string[],
    readonly selector: string,
  ) {
    super();
  }

  protected find(selector: string): Locator {
    return new Locator(this.ofPage, this.frames, `${this.selector} >> ${selector}`);
  }

  nth = (index: number): Locator => this.find(`nth=${index}`);
  first = (): Locator => this.nth(0);
  last = (): Locator => this.nth(-1);
  or = ({ selector }: Locator): Locator => this.find(`internal:or=${JSON.stringify(selector)}`);
  filter = (options: { hasText: Text }): Locator => this.find(hasText(options.hasText));

  async all(): Promise<Locator[]> {
    return Array.from({ length: await this.count() }, (_, index) => this.nth(index));
  }

  private within<Result>(action: () => Promise<Result>): Promise<Result> {
    return this.ofPage.commands.within(this.ofPage.handle, this.frames, action);
  }

  /** Reads all matching elements, without waiting for one. */
  evaluateAll<Result>(read: (elements: HTMLElement[]) => Result): Promise<Awaited<Result>> {
    const pageFunction = (selector: string, readAll: typeof read) =>
      readAll(window.finder.querySelectorAll(window.finder.parseSelector(selector), document));
    const { commands } = this.ofPage;
    return retryUntilReady(this.selector, () =>
      this.within(() => commands.run(pageFunction, this.selector, read)),
    );
  }

  count = (): Promise<number> => this.evaluateAll((elements) => elements.length);
  allTextContents = (): Promise<string[]> =>
    this.evaluateAll((elements) => elements.map(({ textContent }) => textContent ?? ''));
  isVisible = (): Promise<boolean> =>
    this.evaluateAll(
      ([one]) => one !== undefined && window.finder.elementState(one, 'visible', true).matches,
    );

  /** Waits for the only matching element, and reads it. Throws if several match. */
  private one<Arg, Result>(
    pageFunction: ElementFunction<Arg, Result>,
    arg: Arg,
    { timeout }: WaitOptions = {},
  ) {
    const { commands } = this.ofPage;
    return retryUntilReady(
      this.selector,
      async () => {
        const { count, found } = await this.within(() =>
          commands.run(readElement<Arg, Result>, this.selector, pageFunction, arg),
        );
        if (count > 1) throw new Error(`${count} elements match ${this.selector}`);
        if (count === 0) throw new NotReady('it does not exist');
        return found as Awaited<Result>;
      },
      timeout,
    );
  }

  private async waitUntil<Arg>(
    pageFunction: ElementFunction<Arg, boolean>,
    arg: Arg,
    { timeout }: WaitOptions = {},
  ) {
    const attempt = async () => {
      if (!(await this.one(pageFunction, arg, { timeout }))) throw new NotReady('the condition is not met');
    };
    await retryUntilReady(this.selector, attempt, timeout);
  }

  evaluate<Arg, Result>(read: (element: HTMLElement, arg: Arg) => Result, arg: Arg) {
    // Contains the source of `read`, because functions are sent to the page as text, without their variables.
    const pageFunction = new Function('_', 'element', 'given', `return (${read})(element, given)`);
    return this.one(pageFunction as ElementFunction<Arg, Result>, arg);
  }

  isChecked = (): Promise<boolean> => this.one(isChecked, null);
  isDisabled = (): Promise<boolean> =>
    this.one((finder, element) => !finder.elementState(element, 'enabled', true).matches, null);
  inputValue = (): Promise<string> =>
    this.one((finder, element) => finder.retarget(element, 'follow-label').value, null);
  textContent = (): Promise<string | null> => this.one((_, { textContent }) => textContent, null);
  // biome-ignore lint/performance/useDomNodeTextContent: Playwright returns the rendered text, too
  innerText = (): Promise<string> => this.one((_, { innerText }) => innerText, null);
  getAttribute = (name: string): Promise<string | null> =>
    this.one((_, element, attribute) => element.getAttribute(attribute), name);
  boundingBox = () => this.one((_, element) => element.getBoundingClientRect().toJSON() as DOMRect, null);

  async waitFor({ state = 'visible', timeout }: WaitOptions & { state?: string } = {}): Promise<void> {
    const checkGone = async () => {
      if (await (state === 'hidden' ? this.isVisible() : this.count())) throw new NotReady('it still exists');
    };
    if (state === 'visible') await this.waitUntil(isVisible, null, { timeout });
    else await retryUntilReady(`${this.selector} to disappear`, checkGone, timeout);
    await this.ofPage.context().updateWindows();
  }

  private async waitForClickable({ timeout }: WaitOptions = {}): Promise<Point> {
    let previous: Point | undefined;
    const attempt = async () => {
      if (!previous) await this.ofPage.runLocatorHandlers();
      const { obstacle, ...point } = await this.one(findClickPoint, null, { timeout });
      const isStill = previous?.x === point.x && previous.y === point.y;
      previous = obstacle ? undefined : point;
      if (obstacle || !isStill) throw new NotReady(obstacle ?? 'it moves');
      return point;
    };
    return retryUntilReady(`a click on ${this.selector}`, attempt, timeout);
  }

  async click({
    trial = false,
    times = 1,
    ...waitOptions
  }: WaitOptions & { trial?: boolean; times?: number } = {}) {
    const point = await this.waitForClickable(waitOptions);
    if (trial) return;
    const { driver } = this.ofPage.commands;
    await this.within(async () => {
      if (this.frames.length === 0) return movePointer(driver, point, times);
      // Coordinates only work for the window, not for frames.
      return pressElement(driver, await this.element());
    });
    await this.ofPage.context().updateWindows();
  }

  dblclick = (): Promise<void> => this.click({ times: 2 });

  async hover(): Promise<void> {
    const point = await this.waitForClickable();
    await this.within(() => movePointer(this.ofPage.commands.driver, point));
  }

  private async element() {
    const [element] = await this.ofPage.commands.findAll(this.selector);
    if (!element) throw new NotReady('it no longer exists');
    return element;
  }

  async fill(text: string): Promise<void> {
    const prepareField = (finder: Finder, element: HTMLElement, arg: string) => {
      const field = finder.retarget(element, 'follow-label');
      const isReady = (['visible', 'editable'] as const).every(
        (state) => finder.elementState(field, state, true).matches,
      );
      if (!isReady) return undefined;
      field.scrollIntoView({ block: 'center', behavior: 'instant' });
      // Fields of these types ignore typing.
      const isSet = ['date', 'range', 'color', 'time'].includes(field.type);
      if (isSet) finder.fill(field, arg);
      return { isSet, isEmpty: !(field.value ?? field.textContent) };
    };
    const { driver } = this.ofPage.commands;
    // The page may re-render the field before the text is typed.
    await retryUntilReady(`${this.selector} to be filled in`, async () => {
      const field = await this.one(prepareField, text);
      if (!field) throw new NotReady('it is not editable');
      if (field.isSet) return;
      await this.within(async () => typeInto(driver, await this.element(), text, field.isEmpty));
    });
  }

  async focus(): Promise<void> {
    await this.one((_, element) => element.focus(), null);
  }

  async pressSequentially(text: string): Promise<void> {
    await this.focus();
    await this.ofPage.keyboard.type(text);
  }

  async press(keys: string): Promise<void> {
    await this.focus();
    await this.ofPage.keyboard.press(keys);
  }

  async setInputFiles(file: string | FilePayload): Promise<void> {
    const { driver } = this.ofPage.commands;
    await this.within(async () => typeInto(driver, await this.element(), pathOf(file)));
  }

  async selectOption(option: string | object): Promise<void> {
    const choose = (finder: Finder, element: HTMLElement, choice: object) =>
      typeof finder.selectOptions(finder.retarget(element, 'follow-label'), [choice]) !== 'string';
    await this.waitUntil(choose, typeof option === 'string' ? { valueOrLabel: option } : option);
  }

  private async setChecked(shouldBeChecked: boolean): Promise<void> {
    if ((await this.isChecked()) === shouldBeChecked) return;
    await this.click();
    await this.waitUntil(
      (finder, element, expected) => finder.elementState(element, 'checked', true).matches === expected,
      shouldBeChecked,
    );
  }

  check = (): Promise<void> => this.setChecked(true);
  uncheck = (): Promise<void> => this.setChecked(false);

  async scrollIntoViewIfNeeded(): Promise<void> {
    await this.one((_, element) => element.scrollIntoView({ block: 'center', behavior: 'instant' }), null);
  }
}
