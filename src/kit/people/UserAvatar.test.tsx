import { createEvent, fireEvent, render, screen } from '@testing-library/react';
import { describe, expect, it, vi } from 'vitest';
import { TranslationInstance } from '@/lib/translation/TranslationInstance';
import { TranslationContext } from '@/lib/translation/useTranslation';
import { MvTrustBadge } from './MvTrustBadge';
import { UserAvatar } from './UserAvatar';

const arcs = () => [...document.querySelectorAll('path[stroke-dasharray]')];

describe('trust ring', () => {
  it.each([
    { value: 0, arc: undefined, number: '0' },
    { value: 42, arc: '42 100', number: '42' },
    { value: 100, arc: '100 100', number: '100' },
    { value: 150, arc: '100 100', number: '100+' },
    { value: 42, invisible: true, arc: undefined, number: undefined },
  ])('shows $value as the arc "$arc" and the number $number', ({ arc, number, ...badge }) => {
    render(<MvTrustBadge {...badge} />);
    expect(arcs()[0]?.getAttribute('stroke-dasharray')).toBe(arc);
    expect(document.querySelector('.MvTrustBadge--number')?.textContent).toBe(number);
  });

  it('has a unique gradient for each user', () => {
    render([10, 20].map((trust) => <UserAvatar key={trust} trust={trust} />));
    const colours = arcs().map((arc) => arc.getAttribute('stroke'));
    expect(new Set(colours).size).toBe(2);
  });
});

describe('click on the avatar', () => {
  it('calls onClick without navigating; with Ctrl the browser opens the profile', () => {
    const open = vi.fn();
    render(<UserAvatar fullName="Ada Neri" profileUrl="/profile/7" onClick={open} />);
    const link = screen.getByRole('link', { name: 'Ada Neri 0' });
    expect(link.getAttribute('href')).toBe('/profile/7');

    const plain = createEvent.click(link);
    fireEvent(link, plain);
    expect([open.mock.calls.length, plain.defaultPrevented]).toEqual([1, true]);

    const toNewTab = createEvent.click(link, { ctrlKey: true });
    fireEvent(link, toNewTab);
    expect([open.mock.calls.length, toNewTab.defaultPrevented]).toEqual([1, false]);
  });

  it('does nothing without onClick, and is not in the tab order', () => {
    render(<UserAvatar fullName="Ada Neri" profileUrl="/profile/7" />);
    const link = screen.getByRole('link');
    const press = createEvent.click(link);
    fireEvent(link, press);
    expect([press.defaultPrevented, link.tabIndex]).toEqual([true, -1]);
  });

  it('is focusable without a profile URL', () => {
    const open = vi.fn();
    render(<UserAvatar fullName="Ada Neri" onClick={open} />);
    const link = screen.getByRole('link', { name: 'Ada Neri 0' });
    link.focus();
    expect(document.activeElement).toBe(link);
  });
});

it('replaces a photo that fails to load, and loads the next one', () => {
  const { rerender } = render(<UserAvatar fullName="Ada Neri" profilePictureUrl="/gone.png" />);
  fireEvent.error(screen.getByAltText('Ada Neri'));
  expect(screen.getByAltText('Ada Neri').getAttribute('src')).toMatch(/^data:/);
  rerender(<UserAvatar fullName="Ada Neri" profilePictureUrl="/new.png" />);
  expect(screen.getByAltText('Ada Neri').getAttribute('src')).toBe('/new.png');
});

it.each([
  ['it', 'Questo utente ha verificato con successo un documento di identità.'],
  ['nl', 'This user has successfully verified an identity document.'],
])('labels the shield in the language "%s"', (language, text) => {
  const i18n = new TranslationInstance({ language, fallbackLanguage: 'en' });
  render(
    <TranslationContext value={i18n}>
      <UserAvatar verified />
      <UserAvatar />
    </TranslationContext>,
  );
  expect(screen.getAllByRole('img').map((shield) => shield.getAttribute('aria-label'))).toEqual([text]);
});
