import { type ComponentType, createElement, lazy, useState } from 'react';

type LazyScreen<Props> = ComponentType<Props> & {
  /** Brings the code before the screen is shown. */
  preload: () => Promise<unknown>;
};

/**
 * A screen whose code comes when it is needed. Once the code is there the screen appears at once, where `lazy` alone
 * would first show the loading bar for a moment.
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
): LazyScreen<Props> {
  let loaded: ComponentType<Props> | undefined;
  const loadAndKeep = async () => {
    const module = await load();
    loaded = module.default;
    return module;
  };
  const Later = lazy(loadAndKeep) as unknown as ComponentType<Props>;

  // biome-ignore lint/correctness/noComponentHookFactories: called once a screen, when its module loads
  function Screen(props: Props) {
    // One choice for as long as the screen stands, or it would start anew when its code arrives.
    const [Chosen] = useState(() => loaded ?? Later);
    return createElement(Chosen, props);
  }
  return Object.assign(Screen, { preload: loadAndKeep });
}
