declare global {
  /**
   * Whether third-party scripts may load; defined in `index.html`. False if the URL of the page contained a
   * token, which such scripts could read. Check this before loading any script that isn't needed for a click.
   */
  var mayLoadOutsideScripts: () => boolean;
}

/** Adds a third-party script to the page. Rejects, and removes the element, if the script can't be loaded. */
export function injectScript({ src }: { src: string }): Promise<void> {
  const script = document.createElement('script');
  script.async = true;
  script.src = src;
  return new Promise((resolve, reject) => {
    script.onload = () => resolve();
    script.onerror = () => {
      script.remove();
      reject(new Error(`The script ${src} can't be loaded`));
    };
    document.head.append(script);
  });
}
