// Stands in for the session recorder. Like the real script, it first processes the calls that were queued
// while it loaded.
(() => {
  const report = ([command, ...data]) => tellSandbox('session recorder', command, data);
  const queuedCommands = window.hj?.q ?? [];
  window.hj = (...command) => report(command);
  report(['page', window.location.href, window._hjSettings]);
  for (const command of queuedCommands) report(command);
})();
