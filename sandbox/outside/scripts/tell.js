// Every stand-in hands on what it was told: the sandbox's page shows it, and tests read it.
window.tellSandbox = (service, command, data) => {
  fetch('/_sandbox/api/told', {
    method: 'POST',
    keepalive: true,
    body: JSON.stringify({ service, command, data }),
  }).catch(() => undefined);
};
