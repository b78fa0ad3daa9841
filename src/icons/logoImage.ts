/*
 * Exports the logo as a data URL string, which Vite's inline query puts in the bundle.
 */
import logo from './logo.svg?inline';

export const logoImage: string = logo;
