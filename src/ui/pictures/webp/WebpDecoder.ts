import wasm from '@jsquash/webp/codec/dec/webp_dec.wasm?url';
import decode, { init } from '@jsquash/webp/decode';

const initialization = init({ locateFile: () => wasm });

export class WebpDecoder {
  #canvas = document.createElement('canvas');

  setCanvas(canvas: HTMLCanvasElement): void {
    this.#canvas = canvas;
  }

  /** Resizes the canvas to the image and draws it. */
  async webpToSdl(bytes: Uint8Array<ArrayBuffer>): Promise<void> {
    await initialization;
    const picture = await decode(bytes.buffer);
    this.#canvas.width = picture.width;
    this.#canvas.height = picture.height;
    this.#canvas.getContext('2d')?.putImageData(picture, 0, 0);
  }
}
