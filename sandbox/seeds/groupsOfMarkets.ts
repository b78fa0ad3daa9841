import type { GroupRecords, Verdict } from './groups.ts';
import { groupTexts } from './groupTexts.ts';
import { newGroup, newMembership, newSecret } from './newGroup.ts';
import { peopleSeeds } from './people.ts';
import { daysAgo } from './time.ts';

/**
 * Test results of a group's credentials. Every third group has no credentials, another third has untested
 * ones, and a few are reported as wrong.
 */
function credentialVerdicts(
  groupIndex: number,
  memberId: number | undefined,
): Record<number, Verdict> | undefined {
  if (groupIndex % 3 === 2) return undefined;
  if (!memberId || groupIndex % 3 === 1) return {};
  return { [memberId]: { status: groupIndex % 9 === 6 ? 'WRONG' : 'VALID', at: daysAgo(groupIndex + 1) } };
}

/** Additional groups. The users of each market own them in turn and join each other's. */
export function groupsOfMarkets(): GroupRecords {
  const records: GroupRecords = { groups: [], memberships: [], invites: [], secrets: [] };
  const everybody = peopleSeeds();
  for (const [marketCountry, texts] of Object.entries(groupTexts)) {
    const people = everybody.filter((one) => one.marketCountry === marketCountry);
    const personIdAt = (index: number) => people[index % people.length]?.id ?? 0;
    for (const [groupIndex, [planId, title, description, memberCount]] of texts.entries()) {
      const id = 410_001 + records.groups.length;
      const ownerId = personIdAt(groupIndex * 3);
      const group = newGroup({ id, ownerId, planId, title, description, marketCountry });
      // In small markets, the first two groups lead the recommendations. An old date keeps them from also
      // leading the newest groups.
      if (marketCountry !== 'IT' && groupIndex < 2) group.createdAt = daysAgo(300 + groupIndex);
      const memberIds = Array.from({ length: memberCount }, (_, index) =>
        personIdAt(groupIndex * 3 + index + 1),
      );
      records.groups.push(group);
      for (const accountId of memberIds) {
        records.memberships.push(newMembership(group, accountId, 510_001 + records.memberships.length));
      }
      const verdicts = credentialVerdicts(groupIndex, memberIds[0]);
      if (verdicts) records.secrets.push(newSecret(group, { verdicts }));
    }
  }
  return records;
}
