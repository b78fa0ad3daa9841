/*
 * Renders navigation links as icons with names or, when collapsed, as icons alone. The name then
 * remains as a tooltip, and it is the `aria-label` in both states.
 */
import type { ComponentType } from 'react';
import type { IconProps } from '@/icons/IconFrame';
import { HostLink } from '@/kit/buttons/HostLink';
import { classNames } from '@/kit/classNames';
import './NavLinkList.css';

interface NavLink {
  icon: ComponentType<IconProps>;
  /**
   * Also serves as the React key, so two entries of a list must not share it.
   */
  link: string;
  name: string;
  selected: boolean;
}

interface NavLinkListProps {
  links: NavLink[];
  collapsed: boolean;
  navigateToUrl: (url: string) => void;
  classes?: { links?: string; itemWrapper?: string };
}

/**
 * `data-collapsed` is undefined instead of false, as React would write "false" and a selector for
 * the bare attribute would still match.
 */
export function NavLinkList({ links, collapsed, navigateToUrl, classes = {} }: NavLinkListProps) {
  return (
    <nav className={classNames('NavLinkList', classes.links)} data-collapsed={collapsed || undefined}>
      {links.map(({ icon: Icon, link, name, selected }) => (
        <HostLink
          key={link}
          to={link}
          navigateToUrl={navigateToUrl}
          className={classNames('NavLinkList--item', classes.itemWrapper)}
          aria-current={selected ? 'page' : undefined}
          aria-label={name}
          title={collapsed ? name : undefined}
        >
          <Icon className="NavLinkList--icon" />
          {!collapsed && name}
        </HostLink>
      ))}
    </nav>
  );
}
