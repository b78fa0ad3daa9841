declare global {
  /** Behaviour of the simulated third-party scripts. */
  var sandboxOutside: {
    /** Account chosen in a social log-in, by name or email address; null closes the provider's window. */
    account?: string | null;
    captcha?: 'pass' | 'ask' | 'expire' | 'fail';
  };
}

async function run(script: HTMLScriptElement): Promise<void> {
  try {
    const response = await fetch(script.src);
    if (!response.ok) throw new Error(`${script.src} responded with ${response.status}`);
    // biome-ignore lint/security/noGlobalEval: runs the script in the test's window, which `node:vm` can't
    globalThis.eval(await response.text());
    script.dispatchEvent(new Event('load'));
  } catch {
    script.dispatchEvent(new Event('error'));
  }
}

/** Uses `fetch` to load the script tags that the app adds, because happy-dom refuses to load them. */
export function loadThirdPartyScripts(): () => void {
  const { head } = document;
  head.append = (...nodes) => {
    for (const node of nodes) {
      if (node instanceof HTMLScriptElement && node.src) void run(node);
      else head.appendChild(typeof node === 'string' ? document.createTextNode(node) : node);
    }
  };
  return () => {
    Reflect.deleteProperty(head, 'append');
  };
}
