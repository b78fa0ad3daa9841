import type { Visit } from '../visit';

export class Welcome {
  constructor(readonly app: Visit) {}

  async choose(...services: string[]): Promise<void> {
    await this.app.isAt('/welcome_v2');
    for (const name of services) await this.app.press(name);
    await this.app.press('Continue');
  }

  async skipFriends(): Promise<void> {
    await this.app.press('I will do it later');
    await this.app.press('Not now');
  }

  async skip(): Promise<void> {
    await this.app.isAt('/welcome_v2');
    await this.app.press('Skip');
    await this.skipFriends();
    await this.app.press('Join now');
  }
}
