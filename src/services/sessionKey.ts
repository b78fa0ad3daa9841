export const SESSION_KEY = 'AuthStore';
