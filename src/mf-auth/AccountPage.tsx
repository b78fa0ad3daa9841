import type { ReactNode } from 'react';
import { PageWrapper } from '@/kit/frame/PageWrapper';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import './AccountPage.css';

interface AccountPageProps {
  title: string;
  children: ReactNode;
}

const goBack = () => window.history.back();

/** A page that the account's settings lead to. */
export function AccountPage({ title, children }: AccountPageProps) {
  return (
    <PageWrapper
      activeTab="home"
      navigateToUrl={useNavigateToUrl()}
      FullTopAppBarProps={{ mobileProps: { title, titleLine: true, onBack: goBack } }}
    >
      <div className="AccountPage">
        <h1 className="AccountPage--title">{title}</h1>
        {children}
      </div>
    </PageWrapper>
  );
}
