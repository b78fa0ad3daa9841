import type * as Pdf from 'pdfjs-dist';
// Files of their own, which come with the first PDF: no screen carries them.
import library from 'pdfjs-dist/legacy/build/pdf.min.mjs?url';
import worker from 'pdfjs-dist/legacy/build/pdf.worker.min.mjs?url';

/** Draws the first page of a PDF as large as the canvas's surroundings let it be. */
export async function drawFirstPage(
  file: File,
  canvas: HTMLCanvasElement,
  signal: AbortSignal,
): Promise<void> {
  const { getDocument, GlobalWorkerOptions }: typeof Pdf = await import(/* @vite-ignore */ library);
  GlobalWorkerOptions.workerSrc = worker;
  const loading = getDocument({ data: await file.arrayBuffer() });
  signal.addEventListener('abort', () => void loading.destroy());
  const page = await (await loading.promise).getPage(1);

  const { clientWidth = 0, clientHeight = 0 } = canvas.parentElement ?? {};
  const { width, height } = page.getViewport({ scale: 1 });
  const scale = Math.min(clientHeight / height, clientWidth / width);
  const viewport = page.getViewport({ scale: scale * window.devicePixelRatio });
  Object.assign(canvas, { width: viewport.width, height: viewport.height });
  Object.assign(canvas.style, { width: `${width * scale}px`, height: `${height * scale}px` });
  await page.render({ canvas, viewport }).promise;
  await loading.destroy();
}
