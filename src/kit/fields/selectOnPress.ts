import type { ComponentProps } from 'react';

let isFirstPress = false;

/** The press that comes to an amount selects it, as the Tab key does: what is typed takes its place. The next one corrects it. */
export const selectOnPress: Pick<ComponentProps<'input'>, 'onPointerDown' | 'onClick'> = {
  onPointerDown: ({ currentTarget }) => {
    isFirstPress = document.activeElement !== currentTarget;
  },
  onClick: ({ currentTarget }) => {
    if (isFirstPress) currentTarget.select();
  },
};
