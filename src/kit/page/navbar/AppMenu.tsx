import { type ReactNode, useState } from 'react';
import { useNamespacedTranslation } from '@/kit/hooks/useNamespacedTranslation';
import { MenuBar } from './MenuBar';
import { navbarTexts } from './navbarTexts';
import { StoreExperiment } from './StoreExperiment';

interface AppMenuProps {
  navigateToUrl: (url: string) => void;
  isOpen: (url: string) => boolean;
  children: (label: string, open: () => void) => ReactNode;
}

/** Menu of the pages that have no button in the bar. */
export function AppMenu({ navigateToUrl, isOpen: isRouteOpen, children }: AppMenuProps) {
  const { t } = useNamespacedTranslation('Navbar', navbarTexts);
  const [isOpen, setOpen] = useState(false);
  const [hasStore, setHasStore] = useState(false);
  return (
    <>
      {children(t('menu'), () => setOpen(true))}
      {isRouteOpen('/store') && <StoreExperiment isMenuOpen={isOpen} onChange={setHasStore} />}
      <MenuBar
        open={isOpen}
        setOpen={setOpen}
        isRouteOpen={isRouteOpen}
        hasStore={hasStore}
        navigateToUrl={navigateToUrl}
        t={t}
      />
    </>
  );
}
