import wasm from '@jsquash/webp/codec/dec/webp_dec.wasm?url';
import decode, { init } from '@jsquash/webp/decode';

const started = init({ locateFile: () => wasm });

/** Paints WebP pictures, for web views that can't show them. */
export class WebpDecoder {
  #canvas = document.createElement('canvas');

  setCanvas(canvas: HTMLCanvasElement): void {
    this.#canvas = canvas;
  }

  /** Gives the canvas the size of the picture and paints it there. */
  async webpToSdl(bytes: Uint8Array<ArrayBuffer>): Promise<void> {
    await started;
    const picture = await decode(bytes.buffer);
    this.#canvas.width = picture.width;
    this.#canvas.height = picture.height;
    this.#canvas.getContext('2d')?.putImageData(picture, 0, 0);
  }
}
