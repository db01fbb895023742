/** White line art, as the address of a picture. The shape is repeated around the middle. */
const draw = (shape: string, repeats: number) => {
  const shapes = Array.from({ length: repeats }, (_, index) => {
    const turned = `rotate(${(index * 360) / repeats} 24 24)`;
    return `<g transform="${turned}">${shape}</g>`;
  });
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 48 48" fill="none" stroke="#fff" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round">${shapes.join("")}</svg>`;
  return `data:image/svg+xml;base64,${btoa(svg)}`;
};

export const seasonLogos = {
  winter: draw('<path d="M24 24V5M19 8l5 5 5-5M20 16l4 4 4-4"/>', 6),
  autumn: draw(
    '<path d="M8 41C13 30 20 23 30 17M12 35C5 20 16 8 41 7C42 31 29 42 12 35ZM21 24v-8M17 29h10"/>',
    1,
  ),
  summer: draw('<path d="M24 4v6M32.3 24A8.3 8.3 0 0 0 29.9 18.1"/>', 8),
  spring: draw('<path d="M24 20C16 15 18 5 24 5S32 15 24 20ZM21.6 27.2A4 4 0 0 0 26.4 27.2"/>', 5),
};
