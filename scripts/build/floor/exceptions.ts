interface Exception {
  /** Name of the feature in the build's error message. */
  what: RegExp;
  /** Files that may use the feature. All files by default. */
  where?: RegExp;
  /** Effect in browsers without the feature. */
  why: string;
}

/** Features that the oldest browsers lack, but the app can do without. */
export const exceptions: readonly Exception[] = [
  {
    what: /^(navigate|navigatesuccess|navigateerror) event$|startViewTransition/,
    where: /react-dom/,
    why: 'React asks for the object first; the app animates no change of pages by it.',
  },
  { what: /^Set\./, where: /mobx/, why: "MobX's own sets have these methods, which the app doesn't call." },
  { what: /^wheel event$/, where: /virtua/, why: 'Phones have no wheel.' },
  {
    what: /^beforeunload event$/,
    where: /backSteps/,
    why: 'Without it a page that is left may take a step back.',
  },
  { what: /^Navigator\.connection$/, where: /swr/, why: 'SWR asks for it first.' },

  { what: /^:has$/, why: 'hasSelector.ts puts marks beside it, which every browser knows.' },
  { what: /^:autofill$/, why: 'The build writes it with its prefix, too.' },
  { what: /^user-select$/, why: 'The build writes it with its prefix, too.' },
  { what: /^text-wrap/, why: 'Lines break less evenly.' },
  { what: /^(scrollbar-width|resize|cursor|text-size-adjust|-webkit-tap)/, why: 'Nothing but decoration.' },
  { what: /^(content-visibility|contain-intrinsic-height)/, why: 'Long lists are drawn a little later.' },
  {
    what: /^forced-color-adjust/,
    why: "Where the system gives the colours, stars and a PIN's dots are missing.",
  },
  { what: /^overflow-anchor/, why: 'useRoom.ts keeps the place itself.' },
  { what: /^justify-content: safe$/, why: 'What fits stands at the start.' },
  { what: /^grid-template-rows: subgrid$/, why: 'Lists side by side begin at different heights.' },
  { what: /^(container-type|@container)/, why: 'In a narrow column three signs stand close together.' },
];
