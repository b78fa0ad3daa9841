/** Key of the session in the device's secure storage. */
export const SESSION_KEY = 'AuthStore';
