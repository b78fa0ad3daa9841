const SECRET_NAMES =
  /password|token|secret|authorization|cookie|referer|^code$|logincode|verificationcode|^pin$|^card$|^ssn$|account_number/i;

/** Returns a copy in which passwords, tokens and other secrets are replaced by "***". */
export function maskSecrets(value: unknown, name = ''): unknown {
  if (SECRET_NAMES.test(name) && value) return '***';
  if (Array.isArray(value)) return value.map((item) => maskSecrets(item));
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, maskSecrets(item, key)]));
}
