import { expect, it } from 'vitest';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { recaptcha } from './recaptcha';
import { UserStore } from './UserStore';

useSandbox();

it('lets nobody fail because a screen asks for the settings at the same time', async () => {
  const leave = recaptcha.mount(async () => ({ status: 'SUCCESS', token: 'passed' }));
  const pressed = recaptcha.getRecaptcha(undefined);
  void UserStore.getPublicConfigurations();
  expect((await pressed).status).not.toBe('EXPIRED');
  leave();
});
