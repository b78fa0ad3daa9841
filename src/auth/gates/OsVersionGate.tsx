import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { AppShellStore } from '@/stores/AppShellStore';

/** Compares "13" and "12.4" by their numbers, part by part. */
function isAtLeast(version: string, least: string): boolean {
  const parts = version.split('.').map(Number);
  const differing = least
    .split('.')
    .map((part, index) => (parts[index] ?? 0) - Number(part))
    .find((difference) => difference !== 0);
  return (differing ?? 0) >= 0;
}

/** Shows its content where the operating system is new enough, once that is known. */
export const OsVersionGate = observer(function OsVersionGate({
  greaterEqualThan,
  children,
}: {
  greaterEqualThan: string;
  children: ReactNode;
}) {
  const { osVersion } = AppShellStore.deviceInfo;
  return Boolean(osVersion && isAtLeast(osVersion, greaterEqualThan)) && children;
});
