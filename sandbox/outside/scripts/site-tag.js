// Stands in for the global site tag, which processes everything that the page adds to `dataLayer`.
(() => {
  const count = (entry) => {
    // Commands are `arguments` objects; events are plain objects.
    const [command, ...data] = '0' in entry ? entry : [entry.event ?? 'page', entry];
    tellSandbox('site tag', String(command), data);
  };
  const layer = window.dataLayer;
  const { push } = layer;
  for (const entry of layer) count(entry);
  layer.push = (...entries) => {
    for (const entry of entries) count(entry);
    return push.apply(layer, entries);
  };
})();
