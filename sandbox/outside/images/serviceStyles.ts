/*
 * Decides which drawing and colours stand for a service. `serviceStyleOf` first tries the fixed
 * table, then builds a style from the category and a background derived from the tag. Each tag
 * thus gets a style, and keeps the same one between calls.
 */
import type { Drawing } from './drawings.ts';
import { seededRandom } from './seededRandom.ts';

/**
 * `ground` is the background colour and `accent` the second colour. The order matters, as the
 * tables and the fallback fill the tuple by position.
 */
export type ServiceStyle = readonly [drawing: Drawing, ground: string, accent: string];

/**
 * Drawing and colours of each service, none of them like the real logo. The keys are tags without "_", as
 * some services have two spellings.
 */
const serviceStyles: Record<string, ServiceStyle> = {
  custom: ['puzzle', '#6a3ff2', '#ffd166'],
  netflix: ['popcorn', '#f0762b', '#9c2a1a'],
  spotify: ['headphones', '#cf2f7b', '#ffe066'],
  disneyplus: ['balloon', '#2196d6', '#ff6b5e'],
  primevideo: ['film', '#8f1d44', '#ffc43d'],
  youtubepremium: ['television', '#e0a100', '#4a3aa8'],
  applemusic: ['record', '#0c8f8a', '#ff8a5c'],
  nintendoswitchonline: ['joystick', '#6c9f12', '#ffe14d'],
  office365: ['chart', '#33439b', '#19b394'],
  audible: ['books', '#8a5535', '#ffc98a'],
  nordvpn: ['padlock', '#46566b', '#ffc53d'],
  kaspersky: ['shield', '#d6455d', '#8c1d33'],
  dropbox: ['cloud', '#8a76d6', '#4b2fbf'],
  curiositystream: ['planet', '#171d45', '#ff9f6b'],
  nowtv: ['ball', '#2b8f46', '#14532d'],
  googleplaymusic: ['cassette', '#ec6f8e', '#7a2348'],
  amazonmusic: ['microphone', '#5c2d91', '#ffd166'],
  appleone: ['gift', '#d97b1f', '#7a2348'],
  britbox: ['cup', '#1f6f78', '#ffb347'],
  crunchyroll: ['lantern', '#5a2a83', '#ff7b54'],
  deezer: ['guitar', '#1d6fa5', '#ffb703'],
  espn: ['racket', '#3a6ea5', '#d9f24f'],
  familygroup: ['house', '#3b8f6b', '#ffd166'],
  gaia: ['lotus', '#c2577b', '#ffe0a3'],
  hbomax: ['reel', '#a8442a', '#ffcf5c'],
  hulu: ['sofa', '#7d3c98', '#ffb3c7'],
  junglescout: ['magnifier', '#6b4fa0', '#9ee6cf'],
  marvelunlimited: ['burst', '#1577c9', '#f2a900'],
  movistar: ['dish', '#b5482f', '#ffd166'],
  mubi: ['ticket', '#2f7f9e', '#ffd9a0'],
  nubico: ['openBook', '#b8542e', '#2f7f9e'],
  onepassword: ['key', '#b3541e', '#ffe066'],
  orange: ['remote', '#2d6a8f', '#ff8f6b'],
  peacock: ['stage', '#1f5f5b', '#ffcf5c'],
  plex: ['projector', '#55398f', '#ff9f80'],
  purevpn: ['mask', '#b03a6b', '#ffffff'],
  scribd: ['glasses', '#a83e6c', '#ffd166'],
  setapp: ['toolbox', '#38688f', '#ffb347'],
  sling: ['antenna', '#8c3b74', '#ffe066'],
  steam: ['dice', '#a0522d', '#ffd166'],
  storytel: ['moon', '#2f6f8f', '#ffb347'],
  surfshark: ['umbrella', '#c26a1a', '#ffffff'],
  tidal: ['drum', '#b8862b', '#c2384c'],
  xboxlive: ['gamepad', '#5b3fa8', '#7fe0c3'],
  youtubemusic: ['speaker', '#227c6f', '#ffcf5c'],
  youtube: ['television', '#3f6fb5', '#ffcf5c'],
  // Custom groups.
  photography: ['camera', '#2a7f86', '#ffcf5c'],
  magazine: ['city', '#9a4f2c', '#ffdf9e'],
};

/** Drawings for services that have no entry in `serviceStyles`. */
const drawingOfCategory: Record<string, Drawing> = {
  streaming: 'television',
  documentary: 'planet',
  sport: 'ball',
  music: 'headphones',
  gaming: 'gamepad',
  reading: 'openBook',
  education: 'openBook',
  privacy: 'padlock',
  security: 'shield',
  storage: 'cloud',
  productivity: 'chart',
  software: 'toolbox',
  bundle: 'gift',
};

/**
 * The fallback picks by index, so changing the length or order of this list recolours services
 * without an entry of their own.
 */
const backgrounds = ['#6a4fc0', '#1f7f8c', '#b5472f', '#3f7d3a', '#a83e6c', '#2f5fa8', '#946a14'];

/**
 * The category only matters for tags that `serviceStyles` lacks.
 */
export function serviceStyleOf(tag: string, category = ''): ServiceStyle {
  // Both "disney_plus" and "disneyplus" find the key `disneyplus`. A key with an underscore would
  // never match.
  const style = serviceStyles[tag.replaceAll('_', '')];
  if (style) return style;
  // A fresh generator per call makes the colour depend on the tag alone. For the tag "a" the seed
  // starts at 314 and the first step gives about 0.358 of the range; times 7 that is 2.5, so index
  // 2, '#b5472f'. The tag keeps its underscores here, so two spellings can get different colours.
  const background = backgrounds[seededRandom(tag)(backgrounds.length)] as string;
  // A category without a drawing falls back to the puzzle.
  return [drawingOfCategory[category] ?? 'puzzle', background, '#ffd166'];
}
