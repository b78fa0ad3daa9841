import { compressPickedImage } from '@/device/imagePicker';
import { toResult } from '@/services/AppError';

export interface Receipt {
  type: 'pdf' | 'png' | 'jpg';
  file: File;
  /** Of a picture, its data. */
  dataUrl?: string;
}

const MOST_BYTES = 5_000_000;

/** Some phones name no type. */
const typeOf = ({ type, name }: File): string =>
  (type.split('/')[1] || name.split('.').at(-1) || '').toLowerCase().replace('jpeg', 'jpg');

/** Takes a chosen file as the proof of a payment; a picture becomes small first. Else says why it can't be one. */
export async function readReceipt(
  file: File,
): Promise<Receipt | 'EXCEED_MAX_SIZE' | 'NOT_SUPPORTED' | 'file'> {
  if (file.size > MOST_BYTES) return 'EXCEED_MAX_SIZE';
  const type = typeOf(file);
  if (type === 'pdf') return { type, file };
  if (type !== 'png' && type !== 'jpg') return 'NOT_SUPPORTED';
  const [failure, small] = await toResult(compressPickedImage({ file }, { maxSizeMB: 5 }));
  if (small) return { type, ...small };
  console.error(failure);
  return 'file';
}
