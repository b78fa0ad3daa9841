import type { ComponentProps } from 'react';

let isFirstPress = false;

/**
 * Selects the whole value on the press that focuses the input, so that typing replaces it. Further presses
 * place the cursor.
 */
export const selectOnPress: Pick<ComponentProps<'input'>, 'onPointerDown' | 'onClick'> = {
  onPointerDown: ({ currentTarget }) => {
    isFirstPress = document.activeElement !== currentTarget;
  },
  onClick: ({ currentTarget }) => {
    if (isFirstPress) currentTarget.select();
  },
};
