import { expect, it } from 'vitest';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { updateFunnel } from './updateFunnel';

const sandbox = useSandbox();

it.each([
  ['admin_post_created', undefined, 'adminPostCreated'],
  ['admin_post_created', false, 'admin_post_created'],
  ['credentialSaveClicked', true, 'credentialSaveClicked'],
  ['_first__step', true, 'FirstStep'],
])('reports the step "%s" (camel case %s) as "%s"', async (column, isCamelCase, sent) => {
  await sandbox.signIn('owner@mivelo.test');
  await updateFunnel({ column, isCamelCase });
  expect(sandbox.requests()).toMatchObject([
    { method: 'POST', path: '/mv-ums/ums/updateFunnel', body: { column: sent } },
  ]);
});
