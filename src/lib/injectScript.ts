declare global {
  /**
   * Of the host page: whether scripts of outside services may load. A page that began with a secret loads none, but what a
   * press needs: whoever loads one for any other reason asks here first.
   */
  var mayLoadOutsideScripts: () => boolean;
}

/** Adds the script of an outside service to the page. A script that fails to load leaves nothing behind. */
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
