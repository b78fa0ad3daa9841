export function fileOfDataUrl(dataUrl: string, name: string, type?: string): File {
  const start = dataUrl.indexOf(',') + 1;
  const text = atob(dataUrl.slice(start));
  const bytes = new Uint8Array(text.length);
  // A loop, because a callback for each byte is slow in files of several megabytes.
  for (let index = 0; index < text.length; index += 1) bytes[index] = text.charCodeAt(index);
  return new File([bytes], name, { type: type ?? dataUrl.slice(5, dataUrl.indexOf(';')) });
}
