import type { Locator } from 'playwright-core';
import { expect } from 'vitest';

/** Lets Chromium fill in a form from a saved address. The user chooses the address in the given field. */
export async function fillInSavedAddress(field: Locator, address: Record<string, string>): Promise<void> {
  const page = field.page();
  const devTools = await page.context().newCDPSession(page);
  await field.focus();
  const { result } = await devTools.send('Runtime.evaluate', { expression: 'document.activeElement' });
  const { node } = await devTools.send('DOM.describeNode', { objectId: result.objectId });
  const fields = Object.entries(address).map(([name, value]) => ({ name, value }));
  await devTools.send('Autofill.trigger', { fieldId: node.backendNodeId, address: { fields } });
  await expect.poll(() => field.inputValue()).not.toBe('');
}
