/*
 * Renders the logo picture, adding `classes.root` to its class when given.
 */
import { logoImage } from '@/icons/logoImage';
import './Logo.css';

export function Logo({ classes = {} }: { classes?: { root?: string } }) {
  return <img className={`Logo ${classes.root ?? ''}`.trim()} src={logoImage} alt="logo" />;
}
