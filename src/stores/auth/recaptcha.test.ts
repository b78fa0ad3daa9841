import { expect, it } from 'vitest';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { UserStore } from '../UserStore';
import { recaptcha } from './recaptcha';

useSandbox();

it('lets nobody fail because a screen asks for the settings at the same time', async () => {
  const leave = recaptcha.mount(async () => ({ status: 'SUCCESS', token: 'passed' }));
  const pressed = recaptcha.getRecaptcha(undefined);
  void UserStore.getPublicConfigurations();
  expect((await pressed).status).not.toBe('EXPIRED');
  leave();
});
