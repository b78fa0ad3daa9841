import { type ErrorValue, isError } from '@/services/AppError';
import { umsClient } from '@/services/clients';
import type { UserInfo } from '@/services/records';
import type { Interests, NotificationChoices, PersonalData, PrivacyChoices } from './PersonalSettings';

/** The user's settings on the server. */
export interface Records {
  user: PersonalData;
  interests: Interests;
  notifications: NotificationChoices;
  privacy: PrivacyChoices;
}

async function read<Held extends object>(...paths: string[]): Promise<Held | ErrorValue> {
  const answers = await Promise.all(paths.map((path) => umsClient.get<object>(path)));
  return answers.find(isError) ?? Object.assign({}, ...answers);
}

type AskForUser = () => Promise<UserInfo | ErrorValue>;

const readers: { [Name in keyof Records]: (askForUser: AskForUser) => Promise<Records[Name] | ErrorValue> } =
  {
    async user(askForUser) {
      const [person, user] = await Promise.all([
        read<PersonalData>('/getProfile', '/getGeneralInfo'),
        askForUser(),
      ]);
      // The user's record has fields that the other two responses may lack.
      return isError(person) || isError(user) ? person : Object.assign({}, user, person);
    },
    interests: () => read('/getInterest'),
    notifications: () => read('/getNotify'),
    async privacy(askForUser) {
      const [choices, user] = await Promise.all([read<PrivacyChoices>('/getPrivacy'), askForUser()]);
      // Undefined is omitted when saving, so that the saved language is kept.
      return isError(choices) ? choices : { ...choices, lang: isError(user) ? undefined : (user.lang ?? '') };
    },
  };

/** Loads the given records. Returns the error if one of them fails. */
export async function readRecords(names: readonly (keyof Records)[]): Promise<Partial<Records> | ErrorValue> {
  let user: ReturnType<AskForUser> | undefined;
  const askForUser: AskForUser = () => {
    user ??= read('/getUserInfo');
    return user;
  };
  const answers = await Promise.all(names.map((name) => readers[name](askForUser)));
  return answers.find(isError) ?? Object.fromEntries(names.map((name, index) => [name, answers[index]]));
}

export const noRecords = (): Records => ({ user: {}, interests: {}, notifications: {}, privacy: {} });

/** Whether the server has the values that were sent; undefined when the request fails. */
export async function isKept(sent: object, paths: readonly string[]): Promise<boolean | undefined> {
  const records = await Promise.all(paths.map((path) => umsClient.get<object>(path)));
  if (records.some(isError)) return undefined;
  const kept = new Map(Object.entries(Object.assign({}, ...records)));
  return Object.entries(sent).every(([name, value]) => value === undefined || kept.get(name) === value);
}
