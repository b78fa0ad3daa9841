import { afterEach, expect, it, vi } from 'vitest';
import { settings } from '@/services/settings';
import { ModalStore } from '@/stores/ModalStore';
import { offerNewerVersion } from './offerNewerVersion';

afterEach(() => {
  ModalStore.idle('version');
  document.body.replaceChildren();
});

it.each([
  ['9.1', '', true, false],
  ['9.1', 'anna@mivelo.test', true, true],
  [settings.VERSION, '', false, undefined],
])(
  'version %s with the input "%s": offered %s, unsaved input %s',
  async (version, typed, isOffered, hasUnsavedInput) => {
    const field = document.createElement('input');
    document.body.append(field);
    field.value = typed;
    field.dispatchEvent(new Event('input', { bubbles: true }));
    vi.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json({ version }));
    await offerNewerVersion();
    expect([ModalStore.isPending('version'), ModalStore.params.version.hasTyped]).toEqual([
      isOffered,
      hasUnsavedInput,
    ]);
    ModalStore.reset();
  },
);
