import { SnackbarStore } from './SnackbarStore';

/** Offered to features: how a screen shows the app's snackbar and takes it away. */
export const useSnackbar = (): Pick<typeof SnackbarStore, 'setSnackbar' | 'closeSnackbar'> => SnackbarStore;
