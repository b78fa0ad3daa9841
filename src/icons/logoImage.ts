import logo from './logo.svg?inline';

/** URL of the product logo, as SVG. */
export const logoImage: string = logo;
