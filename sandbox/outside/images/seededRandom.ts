/** Pseudo-random numbers, seeded by a name. Each call returns an integer from 0 to `below` - 1. */
export function seededRandom(name: string): (below: number) => number {
  let seed = [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) >>> 0, 7);
  return (below) => {
    seed = (seed * 1664525 + 1013904223) >>> 0;
    return Math.floor((seed / 2 ** 32) * below);
  };
}
