/** Something to try: who looks at which page, and what there is to see. */
export interface Case {
  /** Tests name a case by it, so it stays. */
  name: string;
  email: string;
  path: string;
  what: string;
}

/** Each file of the folder holds the cases of one topic, as `cases`. */
const files = import.meta.glob<{ cases: Case[] }>('../cases/*.ts', { eager: true });

export const cases: Case[] = Object.values(files).flatMap((file) => file.cases);
