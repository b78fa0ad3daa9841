import { dropNulls } from '@/lib/dropNulls';
import type { Configurations } from './records';

type Source = Configurations | null | undefined;

const isFilled = (value: unknown): boolean => value !== undefined && value !== null && value !== '';

/** Whether a value is a list or a record like the fallback. For other fallbacks, any value is accepted. */
function hasShapeOf(value: unknown, fallback: unknown): boolean {
  if (typeof fallback !== 'object' || fallback === null) return true;
  return typeof value === 'object' && value !== null && Array.isArray(value) === Array.isArray(fallback);
}

/**
 * Reads the operator's remote settings. They are strings written by hand, so a missing or invalid value
 * returns the fallback. Until the settings have loaded, all functions return undefined: don't treat that as
 * false.
 */
export const remoteSettings = { json, number, flag };

function json<T>(source: Configurations, key: string, fallback: T): T;
function json<T>(source: Source, key: string, fallback: T): T | undefined;
function json<T>(source: Source, key: string, fallback: T): T | undefined {
  if (!source) return undefined;
  try {
    const value: unknown = dropNulls(JSON.parse(source[key] ?? ''));
    return hasShapeOf(value, fallback) ? (value as T) : fallback;
  } catch {
    return fallback;
  }
}

function number(source: Configurations, key: string, fallback: number): number;
function number(source: Source, key: string, fallback: number): number | undefined;
function number(source: Source, key: string, fallback: number): number | undefined {
  if (!source) return undefined;
  const value = source[key];
  return isFilled(value) && !Number.isNaN(Number(value)) ? Number(value) : fallback;
}

/** True for a number above 0, false for any other text. */
function flag(source: Configurations, key: string, fallback: boolean): boolean;
function flag(source: Source, key: string, fallback: boolean): boolean | undefined;
function flag(source: Source, key: string, fallback: boolean): boolean | undefined {
  if (!source) return undefined;
  const value = source[key];
  return isFilled(value) ? Number(value) > 0 : fallback;
}
