import { compressPickedImage } from '@/device/imagePicker';
import { toResult } from '@/services/AppError';

export interface Receipt {
  type: 'pdf' | 'png' | 'jpg';
  file: File;
  /** Only set for pictures. */
  dataUrl?: string;
}

const MAX_BYTES = 5_000_000;

/** File type by MIME type, or by file extension on phones that provide no MIME type. */
const typeOf = ({ type, name }: File): string =>
  (type.split('/')[1] || name.split('.').at(-1) || '').toLowerCase().replace('jpeg', 'jpg');

/** Validates a chosen file and compresses pictures. Returns an error key if the file can't be used. */
export async function readReceipt(
  file: File,
): Promise<Receipt | 'EXCEED_MAX_SIZE' | 'NOT_SUPPORTED' | 'file'> {
  if (file.size > MAX_BYTES) return 'EXCEED_MAX_SIZE';
  const type = typeOf(file);
  if (type === 'pdf') {
    // Chrome on Android can soon no longer read a file from Google Drive, and the upload would fail.
    const [unreadable, content] = await toResult(file.arrayBuffer());
    if (content) return { type, file: new File([content], file.name, { type: file.type }) };
    console.error(unreadable);
    return 'file';
  }
  if (type !== 'png' && type !== 'jpg') return 'NOT_SUPPORTED';
  const [failure, compressedPicture] = await toResult(compressPickedImage({ file }, { maxSizeMB: 5 }));
  if (compressedPicture) return { type, ...compressedPicture };
  console.error(failure);
  return 'file';
}
