import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { AppShellStore } from '@/stores/AppShellStore';

function isAtLeast(version: string, minVersion: string): boolean {
  const parts = version.split('.').map(Number);
  const firstDifference = minVersion
    .split('.')
    .map((part, index) => (parts[index] ?? 0) - Number(part))
    .find((difference) => difference !== 0);
  return (firstDifference ?? 0) >= 0;
}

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
