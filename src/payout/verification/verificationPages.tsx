import type { ReactNode } from 'react';
import { lazyScreen } from '@/kit/lazyScreen';
import type { RowPattern } from '@/lib/matchRow';

const FinancialStatusPage = lazyScreen(() => import('./status/FinancialStatusPage'));
const DetailsPage = lazyScreen(() => import('./details/DetailsPage'));
const EditFinancialDetailsPage = lazyScreen(() => import('./personal/EditFinancialDetailsPage'));
const EditBankAccountPage = lazyScreen(() => import('./bank/EditBankAccountPage'));
const UploadDocumentPage = lazyScreen(() => import('./documents/UploadDocumentPage'));

interface VerificationPage extends RowPattern {
  show: () => ReactNode;
  /** Polls the account while its verification is pending. */
  isPolled?: boolean;
}

/** Paths are relative to the `VerificationBase`. */
export const verificationPages: readonly VerificationPage[] = [
  { path: '/edit/details', exact: true, show: () => <EditFinancialDetailsPage /> },
  { path: '/edit/bank-account', exact: true, show: () => <EditBankAccountPage /> },
  {
    path: '/upload/document/additional',
    exact: true,
    show: () => <UploadDocumentPage key="additional" additional />,
  },
  { path: '/upload/document', show: () => <UploadDocumentPage /> },
  { path: '/details', isPolled: true, show: () => <DetailsPage /> },
  { path: '/', show: () => <FinancialStatusPage /> },
];
