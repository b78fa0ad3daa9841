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
  const responses = await Promise.all(paths.map((path) => umsClient.get<object>(path)));
  return responses.find(isError) ?? Object.assign({}, ...responses);
}

type LoadUser = () => Promise<UserInfo | ErrorValue>;

const readers: { [Name in keyof Records]: (loadUser: LoadUser) => Promise<Records[Name] | ErrorValue> } = {
  async user(loadUser) {
    const [personalData, user] = await Promise.all([
      read<PersonalData>('/getProfile', '/getGeneralInfo'),
      loadUser(),
    ]);
    // The user's record has fields that the other two responses may lack.
    return isError(personalData) || isError(user) ? personalData : Object.assign({}, user, personalData);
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
  const responses = await Promise.all(names.map((name) => readers[name](loadUser)));
  return responses.find(isError) ?? Object.fromEntries(names.map((name, index) => [name, responses[index]]));
}

export const emptyRecords = (): Records => ({ user: {}, interests: {}, notifications: {}, privacy: {} });

/** Whether the server has the values that were sent; undefined when the request fails. */
export async function isSaved(sentValues: object, paths: readonly string[]): Promise<boolean | undefined> {
  const records = await Promise.all(paths.map((path) => umsClient.get<object>(path)));
  if (records.some(isError)) return undefined;
  const savedValues = new Map(Object.entries(Object.assign({}, ...records)));
  return Object.entries(sentValues).every(
    ([name, value]) => value === undefined || savedValues.get(name) === value,
  );
}
