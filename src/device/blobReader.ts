/** Bytes converted at once: functions take only a limited number of arguments. */
const PART_SIZE = 0x8000;

async function dataUrlOf(blob: Blob): Promise<string> {
  const bytes = new Uint8Array(await blob.arrayBuffer());
  let text = '';
  for (let start = 0; start < bytes.length; start += PART_SIZE)
    text += String.fromCharCode(...bytes.subarray(start, start + PART_SIZE));
  return `data:${blob.type};base64,${btoa(text)}`;
}

/** The part of `FileReader` that `browser-image-compression` uses. */
class BlobReader {
  result: unknown;
  onload?: (event: { target: BlobReader }) => void;
  onerror?: (reason: unknown) => void;

  readAsArrayBuffer(blob: Blob): void {
    this.#finish(blob.arrayBuffer());
  }

  readAsDataURL(blob: Blob): void {
    this.#finish(dataUrlOf(blob));
  }

  #finish(reading: Promise<unknown>): void {
    reading.then(
      (result) => {
        this.result = result;
        this.onload?.({ target: this });
      },
      (reason) => this.onerror?.(reason),
    );
  }
}

// iPhones in Lockdown Mode have no `FileReader`.
window.FileReader ??= BlobReader as unknown as typeof FileReader;
