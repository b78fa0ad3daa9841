/**
 * Holds small filled signs for partners, which `drawLogo` wraps in a 32 by 32 SVG.
 */
const logos: Record<string, [colour: string, sign: string]> = {
  vpn: ['#178291', '<path d="M16 2l12 5v9c0 7-5 12-12 14C9 28 4 23 4 16V7z"/>'],
  crowdfunding: [
    '#ffffff',
    '<circle cx="9" cy="11" r="5"/><circle cx="23" cy="11" r="5"/><path d="M1 28a8 8 0 0 1 15-4 8 8 0 0 1 15 4z"/>',
  ],
};

export function drawLogo(partner: string): string | undefined {
  // An unknown partner leaves `colour` undefined, and that becomes the result.
  const [colour, shape] = logos[partner] ?? [];
  return (
    colour && `<svg xmlns="http://www.w3.org/2000/svg" width="32" height="32" fill="${colour}">${shape}</svg>`
  );
}
