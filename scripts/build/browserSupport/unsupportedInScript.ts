import { parseAst } from 'vite';
import { browsersWithout, compatData, type Feature, partsOf } from './compatData.ts';
import type { BrowserName } from './oldestBrowsers.ts';

export interface UnsupportedFeature {
  name: string;
  missing: BrowserName[];
}

interface SyntaxNode {
  type: string;
  [key: string]: unknown;
}

/**
 * Types whose members are recognised by name alone, as in `anything.toSorted`. Members of other types, and
 * those in `AMBIGUOUS_NAMES`, share their names with the app's own code.
 */
const TYPES_WITH_KNOWN_MEMBERS =
  /^(Array|Date|Error|Map|Math|Number|Object|Promise|RegExp|Set|String|TypedArray|WeakMap|AbortSignal|Animation|Blob|CanvasRenderingContext2D|Crypto|Document|DocumentFragment|Element|Event|EventTarget|File|FormData|HTMLElement|HTML(Canvas|Dialog|Image|Input|TextArea)Element|History|KeyboardEvent|Location|Node|NodeList|PointerEvent|ReadableStream|Response|Selection|Storage|URL|URLSearchParams)$/;

const AMBIGUOUS_NAMES = /^(capture|content|isError|reset)$/;

/**
 * Features, grouped by how code refers to them: `X` or `window.X`; `X.y`; `anything.y`; event names in
 * `addEventListener`.
 */
const globals = new Map<string, UnsupportedFeature>();
const qualifiedMembers = new Map<string, UnsupportedFeature>();
const members = new Map<string, UnsupportedFeature>();
const events = new Map<string, UnsupportedFeature>();

/** If several features share a name, one that all browsers support takes precedence. */
function addFeature(
  table: Map<string, UnsupportedFeature>,
  key: string,
  name: string,
  feature: Feature,
): void {
  const missing = browsersWithout(feature);
  const existing = table.get(key);
  if (!existing || missing.length === 0) table.set(key, { name, missing });
}

for (const [type, feature] of Object.entries({ ...compatData.api, ...compatData.javascript.builtins })) {
  addFeature(globals, type, type, feature);
  for (const [part, partFeature] of partsOf(feature)) {
    const [, name = '', kind] = /^(.*?)(_static|_event)?$/.exec(part) ?? [];
    if (name === type) continue;
    if (kind === '_event') addFeature(events, name, `${name} event`, partFeature);
    else addFeature(qualifiedMembers, `${type}.${name}`, `${type}.${name}`, partFeature);
    if (kind) continue;
    if (type === 'Window') addFeature(globals, name, name, partFeature);
    if (TYPES_WITH_KNOWN_MEMBERS.test(type) && !AMBIGUOUS_NAMES.test(name))
      addFeature(members, name, `${type}.${name}`, partFeature);
  }
}

/** Last part of the names of all unsupported features. Code without any of them isn't parsed. */
const unsupportedNames = new Set(
  [globals, qualifiedMembers, members, events].flatMap((table) =>
    [...table].filter(([, { missing }]) => missing.length).map(([key]) => key.split('.').at(-1)),
  ),
);
const hasUnsupportedName = (code: string) =>
  code.match(/[\w$]+/g)?.some((word) => unsupportedNames.has(word)) ?? false;

const isNode = (value: unknown): value is SyntaxNode =>
  typeof value === 'object' && value !== null && 'type' in value;

function walk(
  node: SyntaxNode,
  visit: (node: SyntaxNode, parent?: SyntaxNode) => void,
  parent?: SyntaxNode,
): void {
  visit(node, parent);
  for (const key in node) {
    const value = node[key];
    if (Array.isArray(value)) {
      for (const child of value) if (isNode(child)) walk(child, visit, node);
    } else if (isNode(value)) walk(value, visit, node);
  }
}

/** The name at the end of `x`, `x.y` or `x?.y`. */
function nameOf(node: unknown): string | undefined {
  if (!isNode(node)) return undefined;
  if (node.type === 'Identifier') return String(node.name);
  if (node.type === 'ChainExpression') return nameOf(node.expression);
  return node.type === 'MemberExpression' && !node.computed ? nameOf(node.property) : undefined;
}

function checkedNames(test: unknown): (string | undefined)[] {
  if (!isNode(test)) return [];
  const { type, left, right, argument, operator } = test;
  if (type === 'BinaryExpression' && operator === 'in') return [Object(left).value];
  if (type === 'UnaryExpression') return checkedNames(argument);
  if (type === 'LogicalExpression' || type === 'BinaryExpression') return [left, right].flatMap(checkedNames);
  return [nameOf(test)];
}

/**
 * Names that the code checks before use: `'x' in y`, `typeof x`, `if (y.x)`, `y.x?.z`, `y.x?.()`, `y.x ?? z`.
 */
function guardsIn(program: SyntaxNode): Set<string | undefined> {
  const guards = new Set<string | undefined>();
  walk(program, (node) => {
    const { type, optional, operator } = node;
    const tests = [
      /^(IfStatement|ConditionalExpression)$/.test(type) && node.test,
      type === 'LogicalExpression' && node.left,
      type === 'UnaryExpression' && operator === 'typeof' && node.argument,
      type === 'BinaryExpression' && operator === 'in' && node,
      optional && (type === 'CallExpression' ? node.callee : node.object),
    ];
    for (const name of tests.flatMap(checkedNames)) guards.add(name);
  });
  return guards;
}

/** Names that the code declares itself, so they aren't globals. */
function declaredNames(program: SyntaxNode): Set<string> {
  const names = new Set<string>();
  const addNames = (pattern: unknown): void => {
    if (!isNode(pattern)) return;
    if (pattern.type === 'Identifier') names.add(String(pattern.name));
    else
      for (const part of ['properties', 'elements', 'value', 'left', 'argument'])
        for (const childPattern of [pattern[part]].flat()) addNames(childPattern);
  };
  walk(program, ({ type, id, params, param }) => {
    if (/^VariableDeclarator$|^Class|Function/.test(type)) addNames(id);
    for (const parameter of [params, param].flat()) addNames(parameter);
  });
  return names;
}

const MEMBER_NAME_FIELDS: Record<string, string> = {
  MemberExpression: 'property',
  Property: 'key',
  MethodDefinition: 'key',
  PropertyDefinition: 'key',
};

const isWindow = (name: string | undefined) => /^(window|self|globalThis)$/.test(name ?? '');

/** Features in the code that one of the oldest browsers lacks, except those checked before use. */
export function unsupportedInScript(code: string): UnsupportedFeature[] {
  if (!hasUnsupportedName(code)) return [];
  const program = parseAst(code) as unknown as SyntaxNode;
  const guards = guardsIn(program);
  const localNames = declaredNames(program);
  const unsupported = new Map<string, UnsupportedFeature>();
  const addIfUnsupported = (feature: UnsupportedFeature | undefined, name: unknown) => {
    if (feature?.missing.length && !guards.has(String(name))) unsupported.set(feature.name, feature);
  };

  walk(program, (node, parent) => {
    const { type, callee } = node;
    if (type === 'Identifier') {
      const nameField = MEMBER_NAME_FIELDS[parent?.type ?? ''];
      const isMemberName =
        nameField !== undefined && parent?.[nameField] === node && !parent.computed && !parent.shorthand;
      if (!isMemberName && !localNames.has(String(node.name)))
        addIfUnsupported(globals.get(String(node.name)), node.name);
    }
    if (type === 'MemberExpression' && !node.computed) {
      const name = nameOf(node.property) ?? '';
      const object =
        isNode(node.object) && node.object.type === 'Identifier' ? nameOf(node.object) : undefined;
      const owner = object === 'navigator' ? 'Navigator' : localNames.has(object ?? '') ? undefined : object;
      const feature = isWindow(owner) ? globals.get(name) : qualifiedMembers.get(`${owner}.${name}`);
      addIfUnsupported(feature ?? members.get(name), name);
      // Maps and sets also have a `size`, which all browsers support. Only variables with a typical name
      // count as `URLSearchParams`.
      if (name === 'size' && /^(query|search|.*param\w*)$/i.test(nameOf(node.object) ?? ''))
        addIfUnsupported(qualifiedMembers.get('URLSearchParams.size'), name);
    }
    if (type === 'CallExpression' && nameOf(callee) === 'addEventListener') {
      const [eventArgument] = node.arguments as SyntaxNode[];
      addIfUnsupported(events.get(String(eventArgument?.value)), eventArgument?.value);
    }
  });
  return [...unsupported.values()];
}
