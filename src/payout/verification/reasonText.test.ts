import { beforeEach, expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { verificationCodes } from '../../../sandbox/outside/verificationCodes';
import { reasonText } from './reasonText';

beforeEach(() => LanguageStore.init('en'));

it('has a message for every known error code, and a general one for unknown codes', () => {
  const generalMessage = reasonText('a_new_one');
  expect(generalMessage).toBe('Verification failed');
  const codesWithoutMessage = verificationCodes.filter((code) => reasonText(code) === generalMessage);
  expect(codesWithoutMessage).toEqual([
    'document_failed_other',
    'document_fraudulent',
    'document_manipulated',
    'failed_other',
  ]);
});
