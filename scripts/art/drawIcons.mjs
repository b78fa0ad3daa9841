// Draws the icon sets of public/favicon and the splash logo from logo.svg: `node scripts/art/drawIcons.mjs`.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { chromium } from 'playwright-core';
import { findBrowser } from '../prepare.mjs';

const logo = readFileSync(new URL('./logo.svg', import.meta.url), 'utf8');
const development = logo.replace('#9a78ff', '#3c4257').replace('#6a3ff0', '#1d2030');
const withHat = (drawing) =>
  drawing.replace(
    '</svg>',
    `<g stroke="#fff" stroke-width="8"><path d="M250 130C270 40 400 20 440 130z" fill="#e0344b" />
    <rect x="232" y="112" width="226" height="44" rx="22" fill="#fff" /><circle cx="440" cy="70" r="28" fill="#fff" /></g></svg>`,
  );
// Phones round the corners themselves.
const square = (drawing) => drawing.replace('rx="128"', 'rx="0"');

const sets = {
  PRODUCTION: logo,
  DEVELOPMENT: development,
  'PRODUCTION/christmas': withHat(logo),
  'DEVELOPMENT/christmas': withHat(development),
};

const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage();

async function draw(drawing, size) {
  await page.setViewportSize({ width: size, height: size });
  await page.setContent(
    `<body style="margin:0">${drawing.replace('<svg', `<svg width="${size}" height="${size}" style="display:block"`)}`,
  );
  return page.screenshot({ omitBackground: true });
}

function icoOf(png, size) {
  const header = Buffer.alloc(22);
  header.writeUInt16LE(1, 2);
  header.writeUInt16LE(1, 4);
  header.writeUInt8(size, 6);
  header.writeUInt8(size, 7);
  header.writeUInt16LE(1, 10);
  header.writeUInt16LE(32, 12);
  header.writeUInt32LE(png.length, 14);
  header.writeUInt32LE(header.length, 18);
  return Buffer.concat([header, png]);
}

for (const [name, drawing] of Object.entries(sets)) {
  const folder = new URL(`../../public/favicon/${name}/`, import.meta.url);
  mkdirSync(folder, { recursive: true });
  const save = async (file, picture, size) => writeFileSync(new URL(file, folder), await draw(picture, size));

  for (const size of [57, 60, 72, 76, 114, 120, 144, 152, 180]) {
    await save(`apple-icon-${size}x${size}.png`, square(drawing), size);
  }
  await save('apple-icon.png', square(drawing), 192);
  await save('apple-icon-precomposed.png', square(drawing), 192);
  for (const size of [36, 48, 72, 96, 144, 192])
    await save(`android-icon-${size}x${size}.png`, drawing, size);
  for (const size of [16, 32, 96]) await save(`favicon-${size}x${size}.png`, drawing, size);
  for (const size of [70, 144, 150, 310]) await save(`ms-icon-${size}x${size}.png`, drawing, size);
  writeFileSync(new URL('favicon.ico', folder), icoOf(await draw(drawing, 32), 32));

  const tiles = [70, 150, 310]
    .map((size) => `<square${size}x${size}logo src="/ms-icon-${size}x${size}.png"/>`)
    .join('');
  writeFileSync(
    new URL('browserconfig.xml', folder),
    `<?xml version="1.0" encoding="utf-8"?>\n<browserconfig><msapplication><tile>${tiles}<TileColor>#ffffff</TileColor></tile></msapplication></browserconfig>\n`,
  );
  if (name.endsWith('christmas')) {
    const densities = { 36: '0.75', 48: '1.0', 72: '1.5', 96: '2.0', 144: '3.0', 192: '4.0' };
    const icons = Object.entries(densities).map(([size, density]) => ({
      src: `/android-icon-${size}x${size}.png`,
      sizes: `${size}x${size}`,
      type: 'image/png',
      density,
    }));
    writeFileSync(new URL('manifest.json', folder), `${JSON.stringify({ name: 'App', icons }, null, 2)}\n`);
  }
}
writeFileSync(new URL('../../public/logo.png', import.meta.url), await draw(logo, 128));
await browser.close();
