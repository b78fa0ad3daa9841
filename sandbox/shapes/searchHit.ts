import { money } from '../money/money.ts';
import type { Group } from '../seeds/groups.ts';
import { findAccount, planOf, serviceOf } from '../world/find.ts';
import { trustOf } from '../world/missions.ts';
import { freeSlots, membersOf, statusOfGroup } from '../world/standing.ts';
import { starsOf } from '../world/starsOf.ts';
import { secretStatusOf } from '../world/vault.ts';
import { hasVerifiedIdentity } from '../world/verification.ts';
import { coverOf } from './coverOf.ts';
import { faceShape, fullName } from './people.ts';
import { pictureOf } from './pictures.ts';

export function searchHit(group: Group) {
  const owner = findAccount(group.ownerId);
  const service = serviceOf(group);
  const trust = trustOf(owner);
  return {
    sharingPostId: group.id,
    postTitle: group.title,
    postDescription: group.description,
    imagePath: coverOf(group),
    monthlyPrice: money(group.price + group.fee, group.currency),
    feePrice: money(group.fee, group.currency),
    frequency: group.frequency,
    freeAvailability: freeSlots(group),
    totalAvailability: group.totalSlots,
    tags: [service.tag],
    serviceId: planOf(group).id,
    version: service.id,
    active: statusOfGroup(group),
    hide: !group.isPublic,
    category: service.categories[0],
    categoryId: service.id,
    marketCountry: group.marketCountry,
    points: trust,
    relation: group.relation,
    joiners: membersOf(group).map(({ accountId }) => faceShape(findAccount(accountId))),
    secretStatus: secretStatusOf(group),
    createdAt: group.createdAt,
    updatedAt: group.createdAt,
    trust,
    admin: {
      userId: owner.id,
      adminName: owner.name,
      adminSurname: owner.surname,
      adminFullname: fullName(owner),
      imagePath: pictureOf(owner),
      ratings: starsOf(owner),
      trust,
      verified: hasVerifiedIdentity(owner),
      emailVerified: owner.emailVerified,
      cellphoneVerified: Boolean(owner.cellphone),
      lastSession: owner.lastSession,
      adminAvgTime: owner.responseMinutes ?? undefined,
    },
  };
}
