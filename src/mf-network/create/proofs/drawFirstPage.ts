import type * as Pdf from 'pdfjs-dist';
// URLs of the PDF library and its worker. Both are only loaded for the first PDF.
import library from 'pdfjs-dist/legacy/build/pdf.min.mjs?url';
import worker from 'pdfjs-dist/legacy/build/pdf.worker.min.mjs?url';

/** Renders the first page of a PDF, scaled to fit the canvas's parent. */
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
