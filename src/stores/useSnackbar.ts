import { SnackbarStore } from './SnackbarStore';

/** How a screen shows the app's snackbar and takes it away. */
export const useSnackbar = (): Pick<typeof SnackbarStore, 'setSnackbar' | 'closeSnackbar'> => SnackbarStore;
