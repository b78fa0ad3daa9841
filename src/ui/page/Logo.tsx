import { logoImage } from '@/icons/logoImage';
import { classNames } from '@/kit/classNames';
import './Logo.css';

export function Logo({ classes = {} }: { classes?: { root?: string } }) {
  return <img className={classNames('Logo', classes.root)} src={logoImage} alt="logo" />;
}
