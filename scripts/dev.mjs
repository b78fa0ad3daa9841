import { installPackages } from './prepare.mjs';

installPackages();
const { createServer } = await import('vite');
const port = Number(process.env.PORT || 4200);
const server = await createServer({ server: { host: '127.0.0.1', port, strictPort: true } });
await server.listen();
const address = `http://localhost:${port}`;
console.log(
  `Mivelo runs at ${address} and follows your changes. Accounts: ${address}/_sandbox, components: ${address}/_gallery`,
);
