import { installPackages, readEnvFile } from './prepare.mjs';

installPackages();
const { createServer } = await import('vite');
const server = await createServer({
  // Reloads the variables when `.env` changes, before Vite restarts the server.
  plugins: [{ name: 'mivelo-env-file', watchChange: readEnvFile }],
});
const { port } = server.config.server;
try {
  await server.listen();
} catch (failure) {
  if (!/in use/.test(failure.message)) throw failure;
  console.error(
    `Port ${port} is in use. Stop the process that uses it, or choose another port: PORT=4300 npm run dev`,
  );
  process.exit(1);
}
const address = `http://localhost:${port}`;
console.log(
  `Mivelo runs at ${address} and reloads when files change. Accounts: ${address}/_sandbox, components: ${address}/_gallery`,
);
