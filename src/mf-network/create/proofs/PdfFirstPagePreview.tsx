import { useEffect, useRef, useState } from 'react';
import { drawFirstPage } from './drawFirstPage';
import './PdfFirstPagePreview.css';

/** Preview of a PDF. Shows the file name if it can't be rendered, e.g. because of a password. */
export default function PdfFirstPagePreview({ file }: { file: File }) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const [failedFile, setFailedFile] = useState<File>();

  useEffect(() => {
    const control = new AbortController();
    if (canvas.current) {
      drawFirstPage(file, canvas.current, control.signal).catch((failure) => {
        console.warn(failure);
        if (!control.signal.aborted) setFailedFile(file);
      });
    }
    return () => control.abort();
  }, [file]);

  return (
    <div className="PdfFirstPagePreview">
      {failedFile === file ? (
        file.name
      ) : (
        <canvas key={file.lastModified} ref={canvas} aria-label={file.name} />
      )}
    </div>
  );
}
