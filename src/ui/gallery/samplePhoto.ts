/**
 * Draws a portrait as SVG and exports it as a data URL, so samples need no image file.
 */
const picture = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96"><rect width="96" height="96" fill="#f3c9a8"/>
<path d="M20 96c0-20 12-28 28-28s28 8 28 28z" fill="#3d7a78"/><path d="M26 70c-6-40 6-54 22-54s28 14 22 54z" fill="#4a2f27"/>
<path d="M40 60h16v14c-4 5-12 5-16 0z" fill="#d99c78"/><ellipse cx="48" cy="46" rx="15" ry="19" fill="#eab591"/>
<path d="M32 42c4-12 12-14 20-14 6 2 11 8 12 14 3-14-4-22-16-22s-20 8-16 22z" fill="#4a2f27"/>
<path d="M42 54q6 5 12 0" stroke="#8b3b3b" stroke-width="2" fill="none" stroke-linecap="round"/></svg>`;

/**
 * Encoding is required: a raw `#` of the first colour would start the URL's fragment.
 */
export const samplePhoto = `data:image/svg+xml,${encodeURIComponent(picture)}`;
