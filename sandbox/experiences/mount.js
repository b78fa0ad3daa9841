// Host page of the experiences micro-frontend, which no page of the app embeds. The clock starts on 16
// February 2022, because the dates of the experiences are in the spring of that year.
const RealDate = Date;
const offset = new RealDate(2022, 1, 16, 10).getTime() - RealDate.now();
window.Date = class extends RealDate {
  constructor(...args) {
    if (args.length > 0) super(...args);
    else super(RealDate.now() + offset);
  }
  static now() {
    return RealDate.now() + offset;
  }
};

/**
 * Copies the import map and the styles from the app's page. Returns whether the development server is
 * running.
 */
async function copyHead(url) {
  const page = new DOMParser().parseFromString(await (await fetch(url)).text(), 'text/html');
  const isWanted = ({ type, textContent }) =>
    type === 'importmap' || (type === 'module' && textContent.includes('/@react-refresh'));
  for (const { type, textContent } of [...page.scripts].filter(isWanted)) {
    const script = Object.assign(document.createElement('script'), { type, textContent });
    document.head.append(script);
  }
  document.head.append(...page.querySelectorAll('link[rel=stylesheet], style'));
  return page.querySelector('script[src="/@vite/client"]') !== null;
}

async function mount() {
  const isInDevelopment = await copyHead('/');
  let entry = '/src/mf-experiences/index.ts';
  if (isInDevelopment) {
    await Promise.all(['tokens', 'fonts'].map((name) => import(`/src/kit/styles/${name}.css`)));
    // Components can't load before the preamble of React Fast Refresh has run.
    while (!window.__vite_plugin_react_preamble_installed__ && !window.$RefreshReg$)
      await new Promise((resolve) => setTimeout(resolve, 20));
  } else {
    const { files } = await (await fetch('/asset-manifest.json')).json();
    entry = files['mf-experiences.js'];
  }
  const { bootstrap, mount: mountApp } = await import(entry);
  const host = {
    name: '@mivelo/mf-experiences',
    basename: '/_sandbox/experiences',
    lng: new URLSearchParams(location.search).get('lang') ?? navigator.language.slice(0, 2),
    domElement: document.getElementById('mf-root'),
    navigateToUrl: (url) => location.assign(url),
    onAuthSuccess: () => undefined,
    isCurrent: () => false,
  };
  await bootstrap(host);
  await mountApp(host);
}

// The experiences are made for phones: wide screens show them in a phone frame.
if (innerWidth >= 700 && window === top)
  location.replace(`/_sandbox/browser?${new URLSearchParams({ frame: 'phone', open: location.href })}`);
else document.addEventListener('DOMContentLoaded', mount);
