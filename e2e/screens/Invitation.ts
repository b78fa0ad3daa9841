import { storyIds } from '../../sandbox/seeds/storyIds';
import type { Visit } from '../visit';

const GROUP = storyIds.private;

/** An invitation link to a private group. */
export class Invitation {
  constructor(readonly app: Visit) {}

  /** Creates the link through the API, as the group's owner. */
  async link(): Promise<string> {
    const logIn = { email: 'owner@mivelo.test', password: 'Mivelo2026' };
    const { token } = JSON.parse(await this.send('/mv-ums/ums/auth', {}, logIn));
    const headers = { authorization: `Bearer ${token}` };
    const inviteToken = await this.send(
      `/mv-network/network/sharingPost/createInviteLink?postId=${GROUP}`,
      headers,
      {},
    );
    const parameters = {
      trk: 'inviter',
      post_referrer: 'Olivia',
      post_title: 'Nintendo',
      token_referrer: inviteToken,
    };
    return `/post/${GROUP}?${new URLSearchParams(parameters)}`;
  }

  /** Waits for the group's page, and checks that the invitation was redeemed. */
  async isRedeemed(app = this.app): Promise<void> {
    await app.isAt(`/post/${GROUP}`);
    await app.sees('Nintendo con i cugini');
    const path = '/mv-network/network/sharingPost/createSelfSharingInvite';
    const statuses = (await app.requests(path)).map(({ status }) => status);
    if (statuses.join() !== '200')
      throw new Error(`Invitation not redeemed: ${statuses.join() || 'no request'}`);
  }

  private async send(path: string, headers: HeadersInit, body: object): Promise<string> {
    const response = await fetch(this.app.address + path, {
      method: 'POST',
      headers: { 'content-type': 'application/json', ...headers },
      body: JSON.stringify(body),
    });
    return response.text();
  }
}
