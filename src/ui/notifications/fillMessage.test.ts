// biome-ignore-all lint/suspicious/noTemplateCurlyInString: placeholder syntax of the service
import { expect, it } from 'vitest';
import { fillMessage } from './fillMessage';

/** Marks values with brackets. */
const markedLines = (data: Parameters<typeof fillMessage>[0]) =>
  Object.values(fillMessage(data)).map((line) =>
    line.map(({ text, isValue }) => (isValue ? `[${text}]` : text)).join(''),
  );

it.each([
  ['${name} has ${free_slots} slots in ${title}', '[name] has [0] slots in title', ''],
  ['${name} would join.Now.Relation: ${relation}', '[name] would join.Now', 'Relation: [family]'],
  ['${relation}', '', '[family]'],
  ['name ${image} ${constructor}', 'name image constructor', ''],
  [undefined, '', ''],
])('fills in "%s"', (text, message, relation) => {
  const data = { name: 'name', freeSlots: 0, title: '', image: 'x', relation: 'family' };
  expect(markedLines({ ...data, text })).toEqual([message, relation]);
});

it.each([
  ['${name} asks.Relation: ${relation}', '[${title}] asks', ''],
  ['Hello. ${name} asks as ${relation}', 'Hello', '[${title}] asks as relation'],
  ['Somebody asks as ${relation}', '', 'Somebody asks as relation'],
])(
  'omits the sentence about the relation from "%s" only if it has no other values',
  (text, message, relation) => {
    expect(markedLines({ name: '${title}', title: 'Netflix', text })).toEqual([message, relation]);
  },
);
