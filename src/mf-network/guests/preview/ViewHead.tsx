import type { ReactNode } from 'react';
import { BackButton } from '@/kit/page/topBar/BackButton';
import { useSharingPreview } from './sharingPreview';

/** Title of a view, with a button back to the first one. */
export function ViewHead({ children }: { children: ReactNode }) {
  const { goTo } = useSharingPreview();
  return (
    <div className="SharingPreview--head">
      <BackButton onBack={() => goTo()} />
      <h2>{children}</h2>
    </div>
  );
}
