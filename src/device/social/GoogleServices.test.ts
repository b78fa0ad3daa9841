import { it } from 'vitest';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { GoogleServices } from './GoogleServices';

useSandbox();

it('works at the next attempt if the connection broke while the module for the log-in was loading', async () => {
  Object.assign(globalThis, { gapi: {}, ___jsl: { requested: 'auth2' } });
  await GoogleServices.load();
});
