/** Micro-frontends, resolved by the import map. */
declare module '@mivelo/*' {
  import type { MicroFrontend } from '@/kit/microFrontend/contract';
  export const bootstrap: MicroFrontend['bootstrap'];
  export const mount: MicroFrontend['mount'];
  export const update: MicroFrontend['update'];
  export const unmount: MicroFrontend['unmount'];
}
