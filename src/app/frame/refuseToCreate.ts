import { ToastStore } from '@/stores/ToastStore';

/** Tells somebody why they can't create a group. */
export const refuseToCreate = () => void ToastStore.error('RiskManagementErrors.Create');
