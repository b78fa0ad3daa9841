const letters = String.raw`\p{L}\p{M}`;

/** Named patterns: the formats of form fields, and what a text element looks for in its link. */
export const regexTable = {
  /** A text that counts as empty. */
  empty: /^\s*$/,
  /** A web address of its own, as opposed to the name of a legal page. No other scheme may be opened from a text. */
  link: /^https?:\/\/\S+$/i,
  address: new RegExp(String.raw`^(?=.*[${letters}])[${letters}\d\s.,;:'’"/\\#&()ºª°-]+$`, 'u'),
  city: new RegExp(String.raw`^[${letters}][${letters}\s.'’/()-]*$`, 'u'),
  email: /^[^\s@,;:<>()[\]\\"]+@[^\s@.,;:<>()[\]\\"]+(\.[^\s@.,;:<>()[\]\\"]+)+$/,
  iban: /^[a-z\d]+$/i,
  name: new RegExp(String.raw`^[${letters}][${letters}\s.'’-]*$`, 'u'),
  surname: new RegExp(String.raw`^[${letters}][${letters}\s.'’-]*$`, 'u'),
  number: /^[+-]?\d+([.,]\d+)?$/,
  password: /^(?=.*\p{Ll})(?=.*\p{Lu})(?=.*\d)/su,
};

export type RegexName = keyof typeof regexTable;
