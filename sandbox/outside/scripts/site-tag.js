// Stands in for the global site tag, which counts what the page puts into `dataLayer`.
(() => {
  const count = (entry) => {
    // Commands come as the arguments of a call, events as records.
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
