import type { Visit } from '../visit';

/** The first steps of a new user. */
export class Welcome {
  constructor(readonly app: Visit) {}

  async choose(...services: string[]): Promise<void> {
    await this.app.isAt('/welcome_v2');
    for (const name of services) await this.app.press(name);
    await this.app.press('Continue');
  }

  /** Takes the shortest way into the app. */
  async skip(): Promise<void> {
    await this.app.isAt('/welcome_v2');
    await this.app.press('Skip');
    await this.app.press('Join now');
  }
}
