// Reports a call to a third-party service to the sandbox, which shows it at /_sandbox. Tests read it, too.
window.tellSandbox = (service, command, data) => {
  fetch('/_sandbox/api/told', {
    method: 'POST',
    keepalive: true,
    body: JSON.stringify({ service, command, data }),
  }).catch(() => undefined);
};
