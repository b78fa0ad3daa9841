import type { ExperienceContent, ExperienceRecord } from './ExperienceRecord';

const contents = import.meta.glob<ExperienceContent>('./content/*/content.json', {
  import: 'default',
  eager: true,
});
/** URLs of the Markdown files, which are only fetched when they are shown. */
const descriptions = import.meta.glob<string>('./content/*/description.md', {
  query: '?url&no-inline',
  import: 'default',
  eager: true,
});

/** Ids of the experiences in each market, in display order. */
const experiencesByCountry: Record<string, readonly string[]> = {
  it: Array.from({ length: 16 }, (_, index) => String(10001 + index)),
};

export const experiencesOf = (marketCountry = ''): ExperienceRecord[] =>
  (experiencesByCountry[marketCountry.toLowerCase()] ?? []).flatMap((id) => {
    const content = contents[`./content/${id}/content.json`];
    const description = descriptions[`./content/${id}/description.md`];
    if (!content || !description) return [];
    const dates = [...content.details.dates].sort((one, other) => one - other);
    return { ...content, id, details: { ...content.details, dates }, description };
  });
