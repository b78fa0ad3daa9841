import type * as Pdf from 'pdfjs-dist';
// URLs of the PDF library and its worker. Both are only loaded for the first PDF.
import libraryUrl from 'pdfjs-dist/legacy/build/pdf.min.mjs?url';
import workerUrl from 'pdfjs-dist/legacy/build/pdf.worker.min.mjs?url';

/** Renders the first page of a PDF, scaled to fit the canvas's parent. */
export async function drawFirstPage(
  file: File,
  canvas: HTMLCanvasElement,
  signal: AbortSignal,
): Promise<void> {
  const { getDocument, GlobalWorkerOptions }: typeof Pdf = await import(/* @vite-ignore */ libraryUrl);
  GlobalWorkerOptions.workerSrc = workerUrl;
  const loadingTask = getDocument({ data: await file.arrayBuffer() });
  signal.addEventListener('abort', () => void loadingTask.destroy());
  const page = await (await loadingTask.promise).getPage(1);

  const { clientWidth = 0, clientHeight = 0 } = canvas.parentElement ?? {};
  const { width, height } = page.getViewport({ scale: 1 });
  const scale = Math.min(clientHeight / height, clientWidth / width);
  const viewport = page.getViewport({ scale: scale * window.devicePixelRatio });
  Object.assign(canvas, { width: viewport.width, height: viewport.height });
  Object.assign(canvas.style, { width: `${width * scale}px`, height: `${height * scale}px` });
  await page.render({ canvas, viewport }).promise;
  await loadingTask.destroy();
}
