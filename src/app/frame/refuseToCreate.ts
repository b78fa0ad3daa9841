import { ToastStore } from '@/stores/ToastStore';

/** Shows why the user can't create a group. */
export const refuseToCreate = () => void ToastStore.error('RiskManagementErrors.Create');
