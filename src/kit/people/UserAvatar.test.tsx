import { createEvent, fireEvent, render, screen } from '@testing-library/react';
import { describe, expect, it, vi } from 'vitest';
import { TranslationInstance } from '@/lib/translation/TranslationInstance';
import { TranslationContext } from '@/lib/translation/useTranslation';
import { MvTrustBadge } from './MvTrustBadge';
import { UserAvatar } from './UserAvatar';

const arcs = () => [...document.querySelectorAll('path[stroke-dasharray]')];

describe('the ring', () => {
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

  it('has a gradient of its own for every person', () => {
    render([10, 20].map((trust) => <UserAvatar key={trust} trust={trust} />));
    const colours = arcs().map((arc) => arc.getAttribute('stroke'));
    expect(new Set(colours).size).toBe(2);
  });
});

describe('a press on the avatar', () => {
  it('calls its action and leaves the page alone; with Ctrl the browser opens the profile itself', () => {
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

  it('does nothing without an action, and the keyboard passes it by', () => {
    render(<UserAvatar fullName="Ada Neri" profileUrl="/profile/7" />);
    const link = screen.getByRole('link');
    const press = createEvent.click(link);
    fireEvent(link, press);
    expect([press.defaultPrevented, link.tabIndex]).toEqual([true, -1]);
  });

  it('works by keyboard also where the profile has no address', () => {
    const open = vi.fn();
    render(<UserAvatar fullName="Ada Neri" onClick={open} />);
    const link = screen.getByRole('link', { name: 'Ada Neri 0' });
    link.focus();
    expect(document.activeElement).toBe(link);
  });
});

it('drops a photo that does not load, and tries the next one', () => {
  const { rerender } = render(<UserAvatar fullName="Ada Neri" profilePictureUrl="/gone.png" />);
  fireEvent.error(screen.getByAltText('Ada Neri'));
  expect(screen.getByAltText('Ada Neri').getAttribute('src')).toMatch(/^data:/);
  rerender(<UserAvatar fullName="Ada Neri" profilePictureUrl="/new.png" />);
  expect(screen.getByAltText('Ada Neri').getAttribute('src')).toBe('/new.png');
});

it.each([
  ['it', 'Questo utente ha verificato con successo un documento di identità.'],
  ['nl', 'This user has successfully verified an identity document.'],
])('says in the language "%s" what the shield means', (language, text) => {
  const i18n = new TranslationInstance({ language, fallbackLanguage: 'en' });
  render(
    <TranslationContext value={i18n}>
      <UserAvatar verified />
      <UserAvatar />
    </TranslationContext>,
  );
  expect(screen.getAllByRole('img').map((shield) => shield.getAttribute('aria-label'))).toEqual([text]);
});
