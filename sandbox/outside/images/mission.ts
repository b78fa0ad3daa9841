/*
 * Maps each mission to a colour and a line drawing, which `drawIcon` turns into a picture. Shapes
 * that several missions need are constants, and some icons join two of them into one string.
 * Colour then tells apart missions that share a shape, such as the amber and rose stars.
 */
import type { MissionName } from '../../seeds/missions.ts';
import { drawIcon, iconColours } from './drawIcon.ts';

const { violet, rose, green, amber, blue } = iconColours;

/**
 * These shapes share one coordinate system, so joined strings line up without a transform.
 */
const person = '<circle cx="24" cy="19" r="6"/><path d="M13 36c1-8 6-10 11-10s10 2 11 10"/>';
const people =
  '<circle cx="19" cy="20" r="5"/><path d="M10 35c1-7 5-9 9-9s8 2 9 9"/><path d="M29 15.500a5 5 0 0 1 0 9M32 27c3 1 5 4 6 8"/>';
const group =
  '<circle cx="24" cy="15" r="4"/><circle cx="14" cy="31" r="4"/><circle cx="34" cy="31" r="4"/><path d="M22 19l-6 8M26 19l6 8M18.5 31h11"/>';
const bubble = '<path d="M12 14h24v16H22l-6 6v-6h-4z"/>';
const star = '<path d="M24 12l3.7 7.6 8.3 1.2-6 5.9 1.4 8.300L24 31l-7.4 4 1.4-8.3-6-5.9 8.3-1.200z"/>';
const clock = '<circle cx="24" cy="24" r="12"/><path d="M24 17v7l5 3"/>';
const coin = '<rect x="11" y="15" width="26" height="18" rx="3"/><path d="M11 21h26M16 28h6"/>';
const gift = '<path d="M12 22h24v14H12zM10 16h28v6H10zM24 16v20M24 16c-3-6-10-5-8 0M24 16c3-6 10-5 8 0"/>';
const facebookLogo = '<path d="M26 37V25h4l1-5h-5v-3c0-2 1-3 3-3h2v-4h-4c-4 0-6 3-6 6v4h-4v5h4v12"/>';
const googleLogo = '<path d="M33 17a11 11 0 1 0 2 8H25"/>';
/**
 * Covers x 31 to 39 and y 10 to 18, just right of the head in `person`, which ends at x 30. Moving
 * either shape can make them overlap.
 */
const plus = '<path d="M35 10v8M31 14h8"/>';
/**
 * Runs from (12, 37) to (37, 11), across the whole shape that it is joined to.
 */
const slash = '<path d="M12 37l25-26"/>';

/**
 * The `Record` type makes a mission without an icon a type error.
 */
const icons: Record<MissionName, [colour: string, lines: string]> = {
  VERIFY_EMAIL: [violet, '<rect x="11" y="15" width="26" height="18" rx="3"/><path d="M12 17l12 9 12-9"/>'],
  UPDATE_AVATAR: [violet, person],
  UPDATE_ADDRESS: [violet, '<path d="M12 23l12-10 12 10M15 21v14h18V21M21 35v-8h6v8"/>'],
  VERIFIED_CELLPHONE: [violet, '<rect x="16" y="10" width="16" height="28" rx="3"/><path d="M22 34h4"/>'],
  CONNECT_FACEBOOK: [blue, facebookLogo],
  CONNECT_GOOGLE: [rose, googleLogo],
  DOCUMENT_VERIFIED: [
    violet,
    '<rect x="10" y="14" width="28" height="20" rx="3"/><circle cx="18" cy="22" r="3"/><path d="M13.5 30c.500-3 2-4 4.5-4s4 1 4.5 4M27 21h7M27 27h7"/>',
  ],
  UPDATE_INTERESTS: [rose, '<path d="M24 36C6 25 13 12 20 13c2 0 3 1 4 3 1-2 2-3 4-3 7-1 14 12-4 23z"/>'],
  FIRST_SHARING: [green, group],
  REFERRAL_THREE: [amber, gift],
  REFERRAL_TEN: [amber, gift],
  TWENTYFIVE_CONTACTS: [green, people],
  TWO_HUNDRED_AND_FIFTY_CONTACTS: [green, people],
  FIRST_RELATION: [green, '<path d="M26 12h9v24h-9M11 24h17M22 18l6 6-6 6"/>'],
  ADD_FACEBOOK_CONTACTS: [blue, person + plus],
  ADD_GOOGLE_CONTACTS: [rose, person + plus],
  ENABLE_WHATSAPP: [green, `${bubble}<path d="M19 22l3 3 6-6"/>`],
  HIGHER_RATING: [amber, star],
  FAST_REPLY: [blue, `${bubble}<path d="M25 17l-4 5h6l-4 5"/>`],
  AVG_LOGIN_LESS_THAN_36_HOUR: [blue, clock],
  NO_RATING: [green, '<circle cx="24" cy="24" r="12"/><path d="M18 27c3 5 9 5 12 0M20 20v1M28 20v1"/>'],
  GOOD_PAYER: [green, coin],
  AT_LEAST_THREE_SHARINGS: [green, group],
  MEDIUM_RATING: [rose, star],
  LOW_RATING: [rose, star + slash],
  LOGIN_IN_TO_OLD: [rose, clock],
  WHATSAPP_DISABLED: [rose, bubble + slash],
  BAD_PAYER: [rose, coin + slash],
};

/** Icon of a mission, such as "verify_email". Missions change a user's trust level. */
export function drawMission(name: string): string | undefined {
  // Names arrive in lower case while the keys are upper case: "verify_email" finds `VERIFY_EMAIL`.
  // The cast would hide a miss, so the annotation adds undefined back for the check below.
  const icon: [string, string] | undefined = icons[name.toUpperCase() as MissionName];
  return icon && drawIcon(...icon);
}
