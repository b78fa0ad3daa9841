import { type ErrorValue, isError } from '@/services/AppError';
import { umsClient } from '@/services/clients';
import type { UserInfo } from '@/services/records';
import type { Interests, NotificationChoices, PersonalData, PrivacyChoices } from './PersonalSettings';

export interface Records {
  user: PersonalData;
  interests: Interests;
  notifications: NotificationChoices;
  privacy: PrivacyChoices;
}

async function read<Result extends object>(...paths: string[]): Promise<Result | ErrorValue> {
  const replies = await Promise.all(paths.map((path) => umsClient.get<object>(path)));
  return replies.find(isError) ?? Object.assign({}, ...replies);
}

type LoadUser = () => Promise<UserInfo | ErrorValue>;

const readers: { [Name in keyof Records]: (loadUser: LoadUser) => Promise<Records[Name] | ErrorValue> } = {
  async user(loadUser) {
    const [person, user] = await Promise.all([
      read<PersonalData>('/getProfile', '/getGeneralInfo'),
      loadUser(),
    ]);
    // The user's record has fields that the other two responses may lack.
    return isError(person) || isError(user) ? person : Object.assign({}, user, person);
  },
  interests: () => read('/getInterest'),
  notifications: () => read('/getNotify'),
  async privacy(loadUser) {
    const [choices, user] = await Promise.all([read<PrivacyChoices>('/getPrivacy'), loadUser()]);
    // Undefined is omitted when saving, so that the server keeps the current language.
    return isError(choices) ? choices : { ...choices, lang: isError(user) ? undefined : (user.lang ?? '') };
  },
};

export async function readRecords(names: readonly (keyof Records)[]): Promise<Partial<Records> | ErrorValue> {
  let user: ReturnType<LoadUser> | undefined;
  const loadUser: LoadUser = () => {
    user ??= read('/getUserInfo');
    return user;
  };
  const replies = await Promise.all(names.map((name) => readers[name](loadUser)));
  return replies.find(isError) ?? Object.fromEntries(names.map((name, index) => [name, replies[index]]));
}

export const emptyRecords = (): Records => ({ user: {}, interests: {}, notifications: {}, privacy: {} });

/** Whether the server has the values that were sent; undefined when the request fails. */
export async function isSaved(sent: object, paths: readonly string[]): Promise<boolean | undefined> {
  const records = await Promise.all(paths.map((path) => umsClient.get<object>(path)));
  if (records.some(isError)) return undefined;
  const saved = new Map(Object.entries(Object.assign({}, ...records)));
  return Object.entries(sent).every(([name, value]) => value === undefined || saved.get(name) === value);
}
