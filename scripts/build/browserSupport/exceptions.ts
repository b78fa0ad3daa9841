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
    why: 'React checks for it first, and the app uses no view transitions.',
  },
  { what: /^Set\./, where: /mobx/, why: "MobX's own sets have these methods, which the app doesn't call." },
  { what: /^wheel event$/, where: /virtua/, why: 'Phones have no wheel.' },
  {
    what: /^beforeunload event$/,
    where: /backHandlers/,
    why: 'Without it, leaving a page may trigger a back navigation.',
  },
  { what: /^Navigator\.connection$/, where: /swr/, why: 'SWR checks for it first.' },

  { what: /^:has$/, why: 'hasSelector.ts adds a fallback.' },
  { what: /^:autofill$/, why: 'The build adds the prefixed version.' },
  { what: /^user-select$/, why: 'The build adds the prefixed version.' },
  { what: /^text-wrap/, why: 'Lines break less evenly.' },
  { what: /^(scrollbar-width|resize|cursor|text-size-adjust|-webkit-tap)/, why: 'Only decoration.' },
  { what: /^(content-visibility|contain-intrinsic-height)/, why: 'Long lists render a little later.' },
  {
    what: /^forced-color-adjust/,
    why: "With forced colours, stars and a PIN's dots are invisible.",
  },
  { what: /^overflow-anchor/, why: 'useReservedHeight.ts keeps the scroll position.' },
  { what: /^justify-content: safe$/, why: 'Content that fits is aligned to the start.' },
  { what: /^grid-template-rows: subgrid$/, why: 'Lists side by side begin at different heights.' },
  { what: /^-webkit-text-security$/, why: 'Owners see the username that they share.' },
  { what: /^(container-type|@container)/, why: 'In a narrow column, three icons are close together.' },
];
