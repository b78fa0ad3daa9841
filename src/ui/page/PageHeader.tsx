import { useIsWide } from '@/kit/hooks/useIsWide';
import { HeaderBand } from '@/kit/page/HeaderBand';
import { MobileHeader, type MobileHeaderProps } from '@/kit/page/topBar/MobileHeader';
import { useGoBack } from '@/kit/page/useGoBack';
import { NavigationStore } from '@/stores/NavigationStore';

export interface PageHeaderProps extends Partial<MobileHeaderProps> {
  noBack?: boolean;
}

/** Title and back button of a page, on phones only. */
export function PageHeader({ noBack = false, onBack, ...header }: PageHeaderProps) {
  const goBack = useGoBack();
  if (useIsWide()) return null;
  return (
    <HeaderBand>
      <MobileHeader
        navigateToUrl={NavigationStore.stack}
        {...header}
        onBack={noBack ? undefined : (onBack ?? goBack)}
      />
    </HeaderBand>
  );
}
