import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { refuse } from '../../refuse.ts';
import type { Account } from '../../seeds/accounts.ts';
import { pictureOf } from '../../shapes/pictures.ts';
import { signedIn } from '../../signedIn.ts';
import { settingsOf } from '../../world/settingsOf.ts';
import { hasVerifiedIdentity, payoutAccountOf } from '../../world/verification.ts';

const LANGUAGES = ['en', 'es', 'it', 'pt', 'ca'];
const AUDIENCES = ['all', 'friends', 'me'];

function personalData(account: Account) {
  const { address, postalCode, city } = payoutAccountOf(account).details;
  return {
    name: account.name,
    surname: account.surname,
    birthday: account.birthday,
    countryResidence: account.country,
    countryBirth: settingsOf(account).countryBirth,
    city: account.city ?? city,
    address,
    postalCode,
  };
}

type PersonalData = ReturnType<typeof personalData>;

function assertValid(account: Account, overrides: Partial<PersonalData & { email: string }>): void {
  const { name = account.name, surname = account.surname, email = account.email } = overrides;
  if (!/^[\p{L}\p{M}'’ .-]{2,30}$/u.test(name)) refuse(400, 'InvalidName');
  if (!/^[\p{L}\p{M}'’ .-]{2,30}$/u.test(surname)) refuse(400, 'InvalidSurname');
  if (name.toLowerCase() === surname.toLowerCase()) refuse(400, 'NameEqualToSurname');
  // Emails allow a password reset, so a stolen session must not replace the address.
  if (email.toLowerCase() !== account.email) refuse(400, 'VerifiedData');
  // Data verified by the payment provider can't be changed.
  const savedData = personalData(account);
  const isChanged = Object.entries(savedData).some(
    ([key, value]) => key in overrides && (overrides[key as keyof PersonalData] || null) !== (value || null),
  );
  if (isChanged && savedData.address && hasVerifiedIdentity(account)) refuse(400, 'VerifiedData');
}

function setLanguage(account: Account, lang: unknown): void {
  if (lang === undefined || lang === null) return;
  if (!LANGUAGES.includes(String(lang))) refuse(400, 'InvalidLanguage');
  account.lang = String(lang);
}

/** Copies the flags that exist and ignores others. */
function copyFlags(flags: Record<string, 0 | 1>, input: Record<string, unknown>): void {
  for (const name of Object.keys(flags)) {
    if (!(name in input)) continue;
    if (![0, 1, true, false].includes(input[name] as number)) refuse(400, 'InvalidSettings');
    flags[name] = input[name] ? 1 : 0;
  }
}

export const settings = new Hono<Env>()
  .get('/getProfile', signedIn, (c) => {
    const { account } = c.var;
    const { name, surname, email, cellphone, facebookId, googleId } = account;
    return c.json({
      name,
      surname,
      email,
      cellphone,
      facebookId,
      googleId,
      profileImage: pictureOf(account),
      sex: settingsOf(account).sex,
    });
  })
  .get('/getGeneralInfo', signedIn, (c) =>
    c.json({ ...personalData(c.var.account), state: c.var.account.state }),
  )
  .get('/getInterest', signedIn, (c) => c.json(settingsOf(c.var.account).interests))
  .get('/getPrivacy', signedIn, (c) => c.json(settingsOf(c.var.account).privacy))
  .get('/getNotify', signedIn, (c) => c.json(settingsOf(c.var.account).notify))

  .post('/updateInterest', signedIn, (c) => {
    copyFlags(settingsOf(c.var.account).interests, fieldsOf(c.var.body));
    return emptyResponse(c);
  })

  .post('/updateAccount', signedIn, (c) => {
    const { account } = c.var;
    const input = fieldsOf<PersonalData & { email: string; sex: string | null; lang: string | null }>(
      c.var.body,
    );
    assertValid(account, input);
    setLanguage(account, input.lang);
    const { name, surname, birthday, countryResidence, city, address, postalCode } = input;
    Object.assign(account, {
      name: name ?? account.name,
      surname: surname ?? account.surname,
      birthday: birthday ?? account.birthday,
      country: countryResidence ?? account.country,
      city: city === personalData(account).city ? account.city : city || null,
    });
    Object.assign(settingsOf(account), { countryBirth: input.countryBirth ?? null, sex: input.sex ?? null });
    Object.assign(payoutAccountOf(account).details, {
      firstName: account.name,
      lastName: account.surname,
      birthday: account.birthday,
      city: city ?? '',
      address: address ?? '',
      postalCode: postalCode ?? '',
    });
    return emptyResponse(c);
  })

  .post('/updateSettings', signedIn, (c) => {
    const { account } = c.var;
    const input = fieldsOf<Record<string, unknown>>(c.var.body);
    const settings = settingsOf(account);
    const { notify, privacy } = settings;
    const wasOnWhatsapp = notify.whatsapp;
    copyFlags(notify, input);
    settings.hasLeftWhatsapp = !notify.whatsapp && Boolean(wasOnWhatsapp || settings.hasLeftWhatsapp);
    for (const name of ['privacyProfile', 'privacyContacts'] as const) {
      if (!(name in input)) continue;
      if (!AUDIENCES.includes(String(input[name]))) refuse(400, 'InvalidSettings');
      privacy[name] = input[name] as 'all';
    }
    setLanguage(account, input.lang);
    if ('mobileBandwidthSavings' in input)
      account.mobileBandwidthSavings = Boolean(input.mobileBandwidthSavings);
    return emptyResponse(c);
  });
