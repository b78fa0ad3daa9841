import { beforeEach, expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { verificationCodes } from '../../../sandbox/outside/verificationCodes';
import { reasonText } from './reasonText';

beforeEach(() => LanguageStore.init('en'));

it('has a message for every known error code, and a general one for unknown codes', () => {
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
