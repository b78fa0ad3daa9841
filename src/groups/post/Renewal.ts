import dayjs from 'dayjs';
import { GroupPart } from './GroupPart';

export class Renewal extends GroupPart {
  get hasNeverRenewed(): boolean {
    const { joinerSince } = this.group.loggedUser;
    if (!joinerSince) return false;
    const firstRenewal = dayjs(joinerSince).add(1, 'month');
    return dayjs(this.group.expiration.expiredDate).diff(firstRenewal, 'day') <= 0;
  }

  /** Offered to features. */
  get daysToRenewal(): number {
    return Math.ceil(dayjs(this.group.expiration.expiredDate).diff(dayjs(), 'day', true));
  }
}
