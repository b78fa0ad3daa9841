import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { AppShellStore } from '@/stores/AppShellStore';

/** Compares version numbers such as "13" and "12.4". */
function isAtLeast(version: string, least: string): boolean {
  const parts = version.split('.').map(Number);
  const differing = least
    .split('.')
    .map((part, index) => (parts[index] ?? 0) - Number(part))
    .find((difference) => difference !== 0);
  return (differing ?? 0) >= 0;
}

/** Renders its children if the version of the operating system is known and high enough. */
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
