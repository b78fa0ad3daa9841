/** The micro-frontends that the import map names. Each is a constant, so that its parcel isn't opened anew. */
export const loadAccountAccess = () => import('@mivelo/mf-auth');
