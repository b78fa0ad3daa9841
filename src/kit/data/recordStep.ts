import { updateFunnel } from './updateFunnel';

/** Counts that the user reached a step. Nothing waits for it, and nobody hears that it failed. */
export const recordStep = (column: string): void => void updateFunnel({ column }).catch(console.warn);
