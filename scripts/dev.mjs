import { installPackages, readEnvFile } from './prepare.mjs';

installPackages();
const { createServer } = await import('vite');
const server = await createServer({
  // Runs before Vite restarts the server because `.env` has changed.
  plugins: [{ name: 'mivelo-env-file', watchChange: readEnvFile }],
});
const { port } = server.config.server;
try {
  await server.listen();
} catch (failure) {
  if (!/in use/.test(failure.message)) throw failure;
  console.error(`Port ${port} is taken. Stop what runs there, or choose another: PORT=4300 npm run dev`);
  process.exit(1);
}
const address = `http://localhost:${port}`;
console.log(
  `Mivelo runs at ${address} and follows your changes. Accounts: ${address}/_sandbox, components: ${address}/_gallery`,
);
