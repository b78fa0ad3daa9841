import { type ReactNode, useState } from 'react';
import { useNamespacedTranslation } from '@/kit/hooks/useNamespacedTranslation';
import { MenuBar } from './MenuBar';
import { navbarTexts } from './navbarTexts';
import { StoreExperiment } from './StoreExperiment';

interface AppMenuProps {
  navigateToUrl: (address: string) => void;
  isOpen: (address: string) => boolean;
  /** The button, with its name and what it does. */
  children: (label: string, open: () => void) => ReactNode;
}

/** A button that opens the menu of the places without a button of their own. */
export function AppMenu({ navigateToUrl, isOpen: isPlaceOpen, children }: AppMenuProps) {
  const { t } = useNamespacedTranslation('Navbar', navbarTexts);
  const [isOpen, setOpen] = useState(false);
  const [inExperiment, setInExperiment] = useState(false);
  return (
    <>
      {children(t('menu'), () => setOpen(true))}
      {isPlaceOpen('/store') && <StoreExperiment isMenuOpen={isOpen} onChange={setInExperiment} />}
      <MenuBar
        open={isOpen}
        setOpen={setOpen}
        isPlaceOpen={isPlaceOpen}
        hasStore={inExperiment}
        navigateToUrl={navigateToUrl}
        t={t}
      />
    </>
  );
}
