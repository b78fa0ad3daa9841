/** Illustrations of 200 × 200: white, with `currentColor` as the accent and `--ink` for dark details. */
export const drawings = {
  cooking:
    '<path d="M30 95h140v50a30 30 0 0 1-30 30H60a30 30 0 0 1-30-30z"/><rect x="22" y="78" width="156" height="14" rx="7"/><path d="M6 105h20M174 105h20" stroke="#fff" stroke-width="14" stroke-linecap="round"/><path d="M70 60c-12-14 12-20 0-36M100 60c-12-14 12-20 0-36M130 60c-12-14 12-20 0-36" fill="none" stroke="currentColor" stroke-width="8" stroke-linecap="round"/>',
  guitar:
    '<g transform="rotate(38 100 100)"><rect x="91" y="-8" width="18" height="104"/><rect x="84" y="-26" width="32" height="28" rx="5" fill="currentColor"/><path d="M100 88c30 0 40 16 34 34-3 10-2 14 6 24 18 24 0 56-40 56s-58-32-40-56c8-10 9-14 6-24-6-18 4-34 34-34z"/><circle cx="100" cy="134" r="16" fill="currentColor"/></g>',
  ball: '<circle cx="100" cy="100" r="78"/><path d="M100 66l32 23-12 38H80L68 89z" fill="currentColor"/><path d="M100 66V24M132 89l40-13M120 127l25 34M80 127l-25 34M68 89L28 76" stroke="currentColor" stroke-width="7"/>',
  racket:
    '<g transform="rotate(-35 100 100)"><ellipse cx="100" cy="66" rx="50" ry="62"/><rect x="91" y="124" width="18" height="72" rx="8" fill="currentColor"/><path d="M70 20v92M90 8v116M110 8v116M130 20v92M54 46h92M50 68h100M56 92h88" stroke="currentColor" stroke-width="3"/></g><circle cx="168" cy="150" r="17" fill="currentColor"/>',
  mountain:
    '<path d="M0 176L74 48l38 62 22-32 66 98z"/><path d="M74 48l24 40-14-6-12 14-12-12-12 8z" fill="currentColor"/><circle cx="158" cy="38" r="18" fill="currentColor"/>',
  bike: '<g fill="none" stroke="#fff" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"><circle cx="46" cy="134" r="36"/><circle cx="154" cy="134" r="36"/><path d="M46 134l34-62h56l18 62M80 72l20 62h-54M100 134l36-62-6-22h18"/></g><path d="M64 62h32" stroke="currentColor" stroke-width="12" stroke-linecap="round"/>',
  camera:
    '<path d="M60 48l12-20h56l12 20h32a16 16 0 0 1 16 16v88a16 16 0 0 1-16 16H28a16 16 0 0 1-16-16V64a16 16 0 0 1 16-16z"/><circle cx="100" cy="106" r="38" fill="currentColor"/><circle cx="100" cy="106" r="20"/>',
  microphone:
    '<rect x="70" y="8" width="60" height="104" rx="30"/><path d="M46 88a54 54 0 0 0 108 0M100 142v38M66 186h68" fill="none" stroke="currentColor" stroke-width="12" stroke-linecap="round"/>',
  film: '<rect x="14" y="74" width="172" height="106" rx="10"/><path d="M12 60l166-36 6 26L18 86z" fill="currentColor"/><path d="M86 104l40 24-40 24z" fill="currentColor"/>',
  city: '<path d="M8 184V96h44v88zM60 184V40h48v144zM116 184V74l24-22 24 22v110zM172 184v-66h22v66z"/><path d="M74 62h8v12h-8zM90 62h8v12h-8zM74 90h8v12h-8zM90 90h8v12h-8zM74 118h8v12h-8zM90 118h8v12h-8zM136 92h8v14h-8zM136 122h8v14h-8zM22 114h8v12h-8z" fill="currentColor"/>',
  lotus:
    '<circle cx="100" cy="30" r="22"/><path d="M80 62h40a12 12 0 0 1 12 12l-6 62H74l-6-62a12 12 0 0 1 12-12z"/><path d="M32 164c20-22 44-28 68-28s48 6 68 28" fill="none" stroke="#fff" stroke-width="28" stroke-linecap="round"/><path d="M74 76l-34 62M126 76l34 62" stroke="currentColor" stroke-width="14" stroke-linecap="round"/>',
  talk: '<path d="M20 24h112a16 16 0 0 1 16 16v56a16 16 0 0 1-16 16H72l-32 28v-28H20A16 16 0 0 1 4 96V40a16 16 0 0 1 16-16z"/><path d="M164 76h16a16 16 0 0 1 16 16v52a16 16 0 0 1-16 16h-8v24l-28-24H96a16 16 0 0 1-14-8" fill="none" stroke="currentColor" stroke-width="10" stroke-linejoin="round"/>',

  popcorn:
    '<circle cx="54" cy="62" r="28"/><circle cx="100" cy="42" r="34"/><circle cx="146" cy="62" r="28"/><path d="M24 76h152l-20 114H44z"/><path d="M56 76h28l4 114H70zM116 76h28l-14 114h-18z" fill="currentColor"/>',
  balloon:
    '<path d="M100 6c50 0 80 34 80 74 0 36-42 64-58 78H78C62 144 20 116 20 80 20 40 50 6 100 6z"/><path d="M100 6c22 0 32 34 32 74 0 36-14 64-20 78H88c-6-14-20-42-20-78 0-40 10-74 32-74z" fill="currentColor"/><path d="M78 168h44l-5 28H83z"/>',
  television:
    '<path d="M62 10l38 38 38-38" fill="none" stroke="#fff" stroke-width="12" stroke-linecap="round"/><path d="M48 168l-12 24M152 168l12 24" stroke="#fff" stroke-width="14" stroke-linecap="round"/><rect x="8" y="44" width="184" height="130" rx="24"/><rect x="28" y="64" width="114" height="90" rx="16" fill="currentColor"/><circle cx="166" cy="84" r="11" fill="var(--ink)"/><circle cx="166" cy="118" r="11" fill="var(--ink)"/>',
  planet:
    '<circle cx="100" cy="100" r="58" fill="currentColor"/><g transform="rotate(-22 100 100)"><ellipse cx="100" cy="104" rx="96" ry="26" fill="none" stroke="#fff" stroke-width="13"/><path d="M42 102a58 58 0 0 1 116 0q-58 16-116 0z" fill="currentColor"/></g><circle cx="26" cy="34" r="8"/><circle cx="172" cy="164" r="8"/><circle cx="160" cy="26" r="5"/>',
  reel: '<circle cx="92" cy="92" r="86"/><path d="M92 178h100" stroke="#fff" stroke-width="16" stroke-linecap="round"/><g fill="currentColor"><circle cx="92" cy="42" r="22"/><circle cx="140" cy="77" r="22"/><circle cx="122" cy="133" r="22"/><circle cx="62" cy="133" r="22"/><circle cx="44" cy="77" r="22"/></g><circle cx="92" cy="92" r="9" fill="var(--ink)"/>',
  dish: '<path d="M22 34a104 104 0 0 0 136 136z"/><path d="M90 102l46-46" stroke="currentColor" stroke-width="12"/><circle cx="142" cy="50" r="18" fill="currentColor"/><path d="M74 152l-22 40h80l-22-28z"/>',
  remote:
    '<g transform="rotate(24 100 100)"><rect x="58" y="2" width="84" height="196" rx="26"/><circle cx="100" cy="52" r="26" fill="currentColor"/><g fill="var(--ink)"><circle cx="82" cy="106" r="9"/><circle cx="118" cy="106" r="9"/><circle cx="82" cy="136" r="9"/><circle cx="118" cy="136" r="9"/><circle cx="82" cy="166" r="9"/><circle cx="118" cy="166" r="9"/></g></g>',
  cup: '<path d="M22 70h124v64a46 46 0 0 1-46 46H68a46 46 0 0 1-46-46z"/><path d="M146 88h14a26 26 0 0 1 0 52h-14" fill="none" stroke="#fff" stroke-width="14"/><path d="M62 70v40" stroke="currentColor" stroke-width="6"/><rect x="46" y="106" width="32" height="34" rx="4" fill="currentColor"/><path d="M62 50c-12-14 12-20 0-36M104 50c-12-14 12-20 0-36" fill="none" stroke="#fff" stroke-width="9" stroke-linecap="round"/>',
  lantern:
    '<path d="M100 2v30M100 168v30" stroke="currentColor" stroke-width="10" stroke-linecap="round"/><ellipse cx="100" cy="100" rx="84" ry="62"/><path d="M100 38c-50 30-50 94 0 124M100 38c50 30 50 94 0 124M100 38v124" fill="none" stroke="var(--ink)" stroke-width="6"/><rect x="64" y="28" width="72" height="18" rx="6" fill="currentColor"/><rect x="64" y="154" width="72" height="18" rx="6" fill="currentColor"/>',
  sofa: '<path d="M34 92V58a26 26 0 0 1 26-26h80a26 26 0 0 1 26 26v34z" fill="currentColor"/><path d="M4 102a20 20 0 0 1 40 0v22h112v-22a20 20 0 0 1 40 0v50a14 14 0 0 1-14 14H18a14 14 0 0 1-14-14z"/><path d="M30 166v18M170 166v18" stroke="#fff" stroke-width="14" stroke-linecap="round"/>',
  ticket:
    '<g transform="rotate(-14 100 100)"><path d="M4 48h192v32a20 20 0 0 0 0 40v32H4v-32a20 20 0 0 0 0-40z"/><path d="M140 54v92" stroke="var(--ink)" stroke-width="8" stroke-dasharray="14 12"/><path d="M74 64l11 24 26 3-19 18 5 26-23-13-23 13 5-26-19-18 26-3z" fill="currentColor"/></g>',
  stage:
    '<path d="M12 46h66c4 60-16 110-66 138zM188 46h-66c-4 60 16 110 66 138z"/><path d="M4 10h192v42q-24 22-48 0-24 22-48 0-24 22-48 0-24 22-48 0z" fill="currentColor"/>',
  antenna:
    '<path d="M100 84L58 192h84z"/><circle cx="100" cy="64" r="24" fill="currentColor"/><path d="M52 106a60 60 0 0 1 0-84M148 106a60 60 0 0 0 0-84M22 130a96 96 0 0 1 0-124M178 130a96 96 0 0 0 0-124" fill="none" stroke="#fff" stroke-width="13" stroke-linecap="round"/>',
  projector:
    '<circle cx="48" cy="46" r="40"/><circle cx="122" cy="54" r="30"/><rect x="6" y="90" width="144" height="94" rx="18"/><path d="M150 122l46-26v82l-46-26z" fill="currentColor"/><circle cx="48" cy="46" r="12" fill="var(--ink)"/><circle cx="122" cy="54" r="9" fill="var(--ink)"/>',
  burst:
    '<path d="M100 2l22 40 44-20-8 46 40 20-36 28 20 42-48-6-16 46-28-36-40 26 4-48-46-6 32-36-28-36 46-8 2-46z"/><path d="M100 54v52" stroke="currentColor" stroke-width="20" stroke-linecap="round"/><circle cx="100" cy="138" r="12" fill="currentColor"/>',

  headphones:
    '<path d="M28 124v-22a72 72 0 0 1 144 0v22" fill="none" stroke="#fff" stroke-width="18"/><rect x="8" y="104" width="50" height="82" rx="22" fill="currentColor"/><rect x="142" y="104" width="50" height="82" rx="22" fill="currentColor"/>',
  record:
    '<circle cx="100" cy="100" r="92"/><path d="M100 30a70 70 0 0 1 70 70M100 50a50 50 0 0 1 50 50M100 170a70 70 0 0 1-70-70M100 150a50 50 0 0 1-50-50" fill="none" stroke="var(--ink)" stroke-width="7" stroke-linecap="round"/><circle cx="100" cy="100" r="34" fill="currentColor"/><circle cx="100" cy="100" r="9" fill="var(--ink)"/>',
  cassette:
    '<rect x="4" y="34" width="192" height="134" rx="16"/><rect x="30" y="56" width="140" height="58" rx="29" fill="currentColor"/><circle cx="60" cy="85" r="15" fill="var(--ink)"/><circle cx="140" cy="85" r="15" fill="var(--ink)"/><path d="M48 168l12-32h80l12 32z" fill="var(--ink)"/>',
  speaker:
    '<rect x="34" y="2" width="132" height="196" rx="22"/><circle cx="100" cy="54" r="25" fill="currentColor"/><circle cx="100" cy="132" r="46" fill="var(--ink)"/><circle cx="100" cy="132" r="20" fill="currentColor"/>',
  drum: '<path d="M12 66v78c0 22 40 38 88 38s88-16 88-38V66z"/><path d="M12 80l44 92 44-76 44 76 44-92" fill="none" stroke="var(--ink)" stroke-width="7"/><ellipse cx="100" cy="66" rx="88" ry="32" fill="currentColor"/><path d="M82 58L26 6M118 58l56-52" stroke="#fff" stroke-width="12" stroke-linecap="round"/>',

  joystick:
    '<rect x="90" y="60" width="20" height="80"/><circle cx="100" cy="42" r="38" fill="currentColor"/><path d="M66 122h68l8 16H58z" fill="var(--ink)"/><path d="M30 134h140a20 20 0 0 1 20 20v36H10v-36a20 20 0 0 1 20-20z"/><circle cx="156" cy="162" r="12" fill="currentColor"/>',
  gamepad:
    '<path d="M54 46h92c46 0 56 104 34 116-20 10-32-32-50-32H70c-18 0-30 42-50 32C-2 150 8 46 54 46z"/><path d="M62 68v44M40 90h44" stroke="var(--ink)" stroke-width="14"/><circle cx="128" cy="102" r="12" fill="currentColor"/><circle cx="152" cy="78" r="12" fill="currentColor"/>',
  dice: '<g transform="rotate(-12 100 100)"><rect x="22" y="22" width="156" height="156" rx="30"/><circle cx="64" cy="64" r="15" fill="currentColor"/><circle cx="136" cy="64" r="15" fill="currentColor"/><circle cx="100" cy="100" r="15" fill="currentColor"/><circle cx="64" cy="136" r="15" fill="currentColor"/><circle cx="136" cy="136" r="15" fill="currentColor"/></g>',
  glasses:
    '<path d="M8 92L34 44M192 92l-26-48" stroke="#fff" stroke-width="13" stroke-linecap="round"/><circle cx="50" cy="112" r="42" fill="currentColor" stroke="#fff" stroke-width="14"/><circle cx="150" cy="112" r="42" fill="currentColor" stroke="#fff" stroke-width="14"/><path d="M88 100q12-12 24 0" fill="none" stroke="#fff" stroke-width="13"/>',
  moon: '<path d="M112 8a94 94 0 1 0 80 122A80 80 0 0 1 112 8z"/><path d="M150 22l9 20 22 3-16 15 4 22-19-11-19 11 4-22-16-15 22-3z" fill="currentColor"/>',
  books:
    '<rect x="8" y="142" width="184" height="44" rx="10"/><rect x="26" y="92" width="150" height="44" rx="10" fill="currentColor"/><rect x="14" y="42" width="138" height="44" rx="10"/><path d="M36 142v44M150 142v44M124 42v44" stroke="var(--ink)" stroke-width="10"/>',
  openBook:
    '<path d="M100 40C74 18 40 16 6 24v134c34-8 68-6 94 16 26-22 60-24 94-16V24c-34-8-68-6-94 16z"/><path d="M100 40v134" stroke="var(--ink)" stroke-width="7"/><path d="M140 20h28v66l-14-14-14 14z" fill="currentColor"/>',
  chart:
    '<rect x="14" y="8" width="172" height="184" rx="22"/><rect x="42" y="108" width="30" height="56" rx="6" fill="currentColor"/><rect x="85" y="72" width="30" height="92" rx="6" fill="var(--ink)"/><rect x="128" y="38" width="30" height="126" rx="6" fill="currentColor"/>',
  cloud:
    '<path d="M50 164a46 46 0 0 1-6-92 62 62 0 0 1 120-6 50 50 0 0 1-10 98z"/><path d="M100 146V92M74 112l26-26 26 26" fill="none" stroke="currentColor" stroke-width="16" stroke-linecap="round" stroke-linejoin="round"/>',
  toolbox:
    '<path d="M66 66V42a16 16 0 0 1 16-16h36a16 16 0 0 1 16 16v24" fill="none" stroke="#fff" stroke-width="14"/><rect x="6" y="62" width="188" height="120" rx="18"/><path d="M6 114h188" stroke="var(--ink)" stroke-width="9"/><rect x="82" y="98" width="36" height="34" rx="8" fill="currentColor"/>',
  magnifier:
    '<path d="M132 132l50 50" stroke="#fff" stroke-width="26" stroke-linecap="round"/><circle cx="82" cy="82" r="74"/><circle cx="82" cy="82" r="50" fill="currentColor"/><path d="M52 78a32 32 0 0 1 28-28" fill="none" stroke="#fff" stroke-width="10" stroke-linecap="round"/>',

  padlock:
    '<path d="M58 96V62a42 42 0 0 1 84 0v34" fill="none" stroke="#fff" stroke-width="20"/><rect x="24" y="86" width="152" height="106" rx="24" fill="currentColor"/><circle cx="100" cy="130" r="15" fill="var(--ink)"/><path d="M100 130v32" stroke="var(--ink)" stroke-width="13" stroke-linecap="round"/>',
  shield:
    '<path d="M100 4l84 30v62c0 52-34 82-84 102-50-20-84-50-84-102V34z"/><path d="M62 100l28 30 50-58" fill="none" stroke="currentColor" stroke-width="20" stroke-linecap="round" stroke-linejoin="round"/>',
  umbrella:
    '<path d="M100 4v20" stroke="#fff" stroke-width="12" stroke-linecap="round"/><path d="M4 110a96 92 0 0 1 192 0q-24-22-48 0-24-22-48 0-24-22-48 0-24-22-48 0z"/><path d="M100 104v66a20 20 0 0 1-40 0" fill="none" stroke="currentColor" stroke-width="14" stroke-linecap="round"/>',
  mask: '<path d="M4 62c32-18 68-14 96 2 28-16 64-20 96-2 0 52-22 84-54 84-20 0-30-18-42-18s-22 18-42 18C26 146 4 114 4 62z"/><path d="M34 90c16-14 36-10 46 8-14 12-36 10-46-8zM166 90c-16-14-36-10-46 8 14 12 36 10 46-8z" fill="var(--ink)"/>',
  key: '<g transform="rotate(-45 100 100)"><path d="M84 88h112v24h-14v26h-22v-26h-14v18h-22v-18H84z"/><circle cx="50" cy="100" r="48" fill="currentColor"/><circle cx="42" cy="100" r="15" fill="var(--ink)"/></g>',

  puzzle:
    '<path d="M10 58h50c-18-50 62-50 44 0h46v44c50-18 50 62 0 44v46H104c18-46-62-46-44 0H10z"/><circle cx="80" cy="108" r="18" fill="currentColor"/>',
  house:
    '<path d="M30 92h140v92a8 8 0 0 1-8 8H38a8 8 0 0 1-8-8z"/><path d="M100 8l96 88H4z" fill="currentColor"/><path d="M100 158c-44-26-20-54 0-36 20-18 44 10 0 36z" fill="var(--ink)"/>',
  gift: '<rect x="18" y="92" width="164" height="100" rx="10"/><rect x="6" y="56" width="188" height="42" rx="10"/><path d="M100 56v136" stroke="currentColor" stroke-width="26"/><path d="M100 54C84 2 26 12 44 54M100 54c16-52 74-42 56 0" fill="none" stroke="currentColor" stroke-width="14"/>',
} as const;

/**
 * Names of the illustrations, taken from the object's keys. A new entry in `drawings` extends this
 * type by itself, and removing one makes the compiler report the places that still use its name.
 */
export type Drawing = keyof typeof drawings;

/**
 * Tells whether a name from elsewhere has an illustration, and narrows it to `Drawing` so that it
 * can be used as a key. `Object.hasOwn` ignores inherited properties, so a name such as "toString"
 * gives false, whereas the `in` operator would accept it.
 */
export const isDrawn = (name: string): name is Drawing => Object.hasOwn(drawings, name);
