import { byAltText, byLabel, byRole, byText, hasText, type RoleOptions, type Text } from './finder';

interface Exactness {
  exact?: boolean;
}

interface Content {
  hasText?: Text;
  has?: { selector: string };
}

/** Methods shared by Playwright's `Page`, `FrameLocator` and `Locator`. */
export abstract class Locating<Found> {
  protected abstract find(selector: string): Found;

  locator(selector: string, { hasText: text, has }: Content = {}): Found {
    const hasFilter = has && `internal:has=${JSON.stringify(has.selector)}`;
    return this.find([selector, text && hasText(text), hasFilter].filter(Boolean).join(' >> '));
  }

  getByRole(role: string, options?: RoleOptions): Found {
    return this.find(byRole(role, options));
  }

  getByText(text: Text, { exact }: Exactness = {}): Found {
    return this.find(byText(text, exact));
  }

  getByLabel(text: Text, { exact }: Exactness = {}): Found {
    return this.find(byLabel(text, exact));
  }

  getByAltText(text: Text, { exact }: Exactness = {}): Found {
    return this.find(byAltText(text, exact));
  }
}
