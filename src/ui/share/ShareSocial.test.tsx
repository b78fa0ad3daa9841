import '../../../sandbox/testing/phone';
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { ShareSocial } from './ShareSocial';

it('uses the native share sheet where the web view has no share API', async () => {
  await LanguageStore.init('en');
  const shareSheet = vi.fn((_shared: string) => true);
  vi.stubGlobal('confirm', shareSheet);
  render(<ShareSocial title="Mivelo" text="Join my group" link="https://app.mivelo.test/post/7" />);
  expect('share' in navigator).toBe(false);
  fireEvent.click(screen.getByRole('button', { name: 'Other ways to share' }));
  await vi.waitFor(() => expect(shareSheet).toHaveBeenCalledOnce());
  expect(shareSheet.mock.lastCall?.[0]).toMatch(/Join my group\s+https:\/\/app\.mivelo\.test\/post\/7/);
});
