import { ToastStore } from '@/stores/ToastStore';

export const refuseToCreate = () => void ToastStore.error('RiskManagementErrors.Create');
