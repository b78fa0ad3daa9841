import { SnackbarStore } from './SnackbarStore';

/** Offered to features: shows and closes the app's snackbar. */
export const useSnackbar = (): Pick<typeof SnackbarStore, 'setSnackbar' | 'closeSnackbar'> => SnackbarStore;
