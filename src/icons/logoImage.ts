import logo from './logo.svg?inline';

/** The product's logo as a picture of its own, sharp at every size. */
export const logoImage: string = logo;
