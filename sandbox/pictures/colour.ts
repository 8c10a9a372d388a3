type Hsl = [hue: number, saturation: number, lightness: number];

function toHsl(hex: string): Hsl {
  const [r, g, b] = [0, 2, 4].map((at) => parseInt(hex.slice(at, at + 2), 16) / 255) as Hsl;
  const most = Math.max(r, g, b);
  const least = Math.min(r, g, b);
  const spread = most - least;
  const lightness = (most + least) / 2;
  if (!spread) return [0, 0, lightness];
  const sector =
    most === r ? ((g - b) / spread + 6) % 6 : most === g ? (b - r) / spread + 2 : (r - g) / spread + 4;
  return [sector * 60, spread / (1 - Math.abs(2 * lightness - 1)), lightness];
}

const isGrey = ([, saturation]: Hsl) => saturation < 0.15;
const clamp = (value: number) => Math.min(0.97, Math.max(0.06, value));

/**
 * Recolours a drawing: `main` becomes `wanted`, and the lighter and darker shades of `main` follow. Parts in
 * another colour, such as a belt or a buckle, keep it.
 */
export function dye(svg: string, main: string, wanted: string): string {
  const from = toHsl(main);
  const [hue, saturation, lightness] = toHsl(wanted);
  return svg.replace(/#([0-9a-f]{6})\b/gi, (whole, hex: string) => {
    const shade = toHsl(hex);
    const apart = Math.abs(((shade[0] - from[0] + 540) % 360) - 180);
    if (isGrey(shade) !== isGrey(from) || (!isGrey(from) && apart > 70)) return whole;
    const light = clamp(clamp(lightness) + (shade[2] - from[2]) * 0.7);
    return `hsl(${Math.round(hue)},${Math.round(saturation * 100)}%,${Math.round(light * 100)}%)`;
  });
}
