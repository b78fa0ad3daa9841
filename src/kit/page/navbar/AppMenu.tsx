import { type ReactNode, useState } from 'react';
import { useNamespacedTranslation } from '@/kit/hooks/useNamespacedTranslation';
import { MenuBar } from './MenuBar';
import { navbarTexts } from './navbarTexts';
import { StoreExperiment } from './StoreExperiment';

interface AppMenuProps {
  navigateToUrl: (address: string) => void;
  isOpen: (address: string) => boolean;
  children: (label: string, open: () => void) => ReactNode;
}

/** Menu of the pages that have no button in the bar. */
export function AppMenu({ navigateToUrl, isOpen: isRouteOpen, children }: AppMenuProps) {
  const { t } = useNamespacedTranslation('Navbar', navbarTexts);
  const [isOpen, setOpen] = useState(false);
  const [inExperiment, setInExperiment] = useState(false);
  return (
    <>
      {children(t('menu'), () => setOpen(true))}
      {isRouteOpen('/store') && <StoreExperiment isMenuOpen={isOpen} onChange={setInExperiment} />}
      <MenuBar
        open={isOpen}
        setOpen={setOpen}
        isRouteOpen={isRouteOpen}
        hasStore={inExperiment}
        navigateToUrl={navigateToUrl}
        t={t}
      />
    </>
  );
}
