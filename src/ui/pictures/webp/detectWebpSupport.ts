/** Two points in the format that loses detail, and two in the one that loses none. */
const samples = [
  'data:image/webp;base64,UklGRiQAAABXRUJQVlA4IBgAAAAwAQCdASoCAAEAAQAcJaQAA3AA/v3AgAA=',
  'data:image/webp;base64,UklGRhgAAABXRUJQVlA4TAsAAAAvAQAAAAfQ//73v/+BiOh/AAA=',
];

const canShow = (address: string) =>
  new Promise<boolean>((resolve) => {
    const image = new Image();
    image.onload = () => resolve(true);
    image.onerror = () => resolve(false);
    image.src = address;
  });

/** Whether the web view shows both kinds of WebP pictures by itself. */
export const detectWebpSupport = async (): Promise<boolean> =>
  (await Promise.all(samples.map(canShow))).every(Boolean);
