/** Under this name the device's store for secrets has the session. */
export const SESSION_KEY = 'AuthStore';
