/** Signs beside the names of partners, drawn 32 wide and high. */
const signs: Record<string, [colour: string, name: string, sign: string]> = {
  vpn: ['#178291', 'VPN', '<path d="M16 2l12 5v9c0 7-5 12-12 14C9 28 4 23 4 16V7z"/>'],
  crowdfunding: [
    '#ffffff',
    'CROWD',
    '<circle cx="9" cy="11" r="5"/><circle cx="23" cy="11" r="5"/><path d="M1 28a8 8 0 0 1 15-4 8 8 0 0 1 15 4z"/>',
  ],
};

/** The logo of a partner, without a ground of its own. */
export function drawLogo(partner: string): string | undefined {
  const [colour, name = '', sign] = signs[partner] ?? [];
  if (!colour) return undefined;
  const length = name.length * 15;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${40 + length}" height="32" fill="${colour}">${sign}
<text x="38" y="23" textLength="${length}" font-family="system-ui, sans-serif" font-weight="700" font-size="20">${name}</text>
</svg>`;
}
