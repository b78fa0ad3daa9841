// Stands in for the service that records sessions. It works off what the page has told it before, and reads the address.
(() => {
  const take = ([command, ...data]) => tellSandbox('session recorder', command, data);
  const waiting = window.hj?.q ?? [];
  window.hj = (...command) => take(command);
  take(['page', window.location.href, window._hjSettings]);
  for (const command of waiting) take(command);
})();
