/** Converts "#rrggbb" to a hue in degrees. */
function hueOf(colour: string): number {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16));
  const max = Math.max(red, green, blue);
  const range = max - Math.min(red, green, blue) || 1;
  if (max === red) return ((green - blue) / range) * 60;
  return max === green ? 120 + ((blue - red) / range) * 60 : 240 + ((red - green) / range) * 60;
}

const YELLOW = 60;

/**
 * Gradient that stays colourful under the dark overlay of a service's name. Hues near yellow would look brown
 * there, so they shift towards red or green.
 */
export function brightGradient(colour: string): string {
  const hue = hueOf(colour);
  const isNearYellow = Math.abs(hue - YELLOW) < 45;
  const turn = isNearYellow ? 40 * Math.sign(hue - YELLOW) : -35;
  return `<linearGradient id="bright" x2="1" y2="1"><stop stop-color="hsl(${hue + turn} 90% 55%)"/><stop offset="1" stop-color="hsl(${hue + turn / 4} 100% 66%)"/></linearGradient>
<rect class="bright" width="100%" height="100%" fill="url(#bright)"/>`;
}
