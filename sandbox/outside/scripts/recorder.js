// Stands in for the session recorder. Like the real script, it first processes the calls that were queued
// while it loaded.
(() => {
  const take = ([command, ...data]) => tellSandbox('session recorder', command, data);
  const waiting = window.hj?.q ?? [];
  window.hj = (...command) => take(command);
  take(['page', window.location.href, window._hjSettings]);
  for (const command of waiting) take(command);
})();
