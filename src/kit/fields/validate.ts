import type { Rule } from './rules';

/** The fields of a form, each with its rules in the order of their messages. */
export type FormRules<Name extends string = string, Message = string> = Readonly<
  Record<Name, readonly Rule<Message>[]>
>;

interface Failure<Message = string> {
  property: string;
  value: unknown;
  /** The messages of the rules that failed, by their names. */
  constraints: Record<string, Message>;
}

function counts(
  { always, groups: own = [] }: Pick<Rule, 'always' | 'groups'>,
  groups: readonly string[],
): boolean {
  return always || groups.length === 0 || own.some((group) => groups.includes(group));
}

/** Checks a form by the rules of some groups, or by all of them when none is named. */
export function validate<Name extends string, Message = string>(
  rules: FormRules<Name, Message>,
  record: Readonly<Record<Name, unknown>>,
  groups: readonly string[] = [],
): Failure<Message>[] {
  const names = Object.keys(rules) as Name[];
  return names.flatMap((property) => {
    const value = record[property];
    const failed = rules[property].filter((rule) => counts(rule, groups) && !rule.passes(value, record));
    if (failed.length === 0) return [];
    const constraints = failed.map(({ name, message }) => [
      name,
      typeof message === 'function' ? (message as () => Message)() : message,
    ]);
    return { property, value, constraints: Object.fromEntries(constraints) };
  });
}

/** What stands under a field, each message once. */
export function messagesOf(failures: readonly Failure[], property: string, prefix = ''): string[] {
  const messages = failures
    .filter((failure) => failure.property === property)
    .flatMap(({ constraints }) => Object.values(constraints));
  return [...new Set(messages)].map((message) => prefix + message);
}
