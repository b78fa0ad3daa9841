import type { Rule } from './rules';

export type FormRules<Name extends string = string, Message = string> = Readonly<
  Record<Name, readonly Rule<Message>[]>
>;

interface Failure<Message = string> {
  property: string;
  value: unknown;
  constraints: Record<string, Message>;
}

function isRequested(
  { always, groups: ruleGroups = [] }: Pick<Rule, 'always' | 'groups'>,
  groups: readonly string[],
): boolean {
  return always || groups.length === 0 || ruleGroups.some((group) => groups.includes(group));
}

/** Validates a record with the rules of the given groups, or with all rules if no group is given. */
export function validate<Name extends string, Message = string>(
  rules: FormRules<Name, Message>,
  record: Readonly<Record<Name, unknown>>,
  groups: readonly string[] = [],
): Failure<Message>[] {
  const names = Object.keys(rules) as Name[];
  return names.flatMap((property) => {
    const value = record[property];
    const failedRules = rules[property].filter(
      (rule) => isRequested(rule, groups) && !rule.passes(value, record),
    );
    if (failedRules.length === 0) return [];
    const constraints = failedRules.map(({ name, message }) => [
      name,
      typeof message === 'function' ? (message as () => Message)() : message,
    ]);
    return { property, value, constraints: Object.fromEntries(constraints) };
  });
}

export function messagesOf(failures: readonly Failure[], property: string, prefix = ''): string[] {
  const messages = failures
    .filter((failure) => failure.property === property)
    .flatMap(({ constraints }) => Object.values(constraints));
  return [...new Set(messages)].map((message) => prefix + message);
}
