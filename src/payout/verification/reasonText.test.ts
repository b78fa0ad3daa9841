import { beforeEach, expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { verificationCodes } from '../../../sandbox/outside/verificationCodes';
import { reasonText } from './reasonText';

beforeEach(() => LanguageStore.init('en'));

it('has words for every reason that the payment provider gives, and for those that it may give one day', () => {
  const unknown = reasonText('a_new_one');
  expect(unknown).toBe('Verification failed');
  const general = verificationCodes.filter((code) => reasonText(code) === unknown);
  expect(general).toEqual([
    'document_failed_other',
    'document_fraudulent',
    'document_manipulated',
    'failed_other',
  ]);
});
