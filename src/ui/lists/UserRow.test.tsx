import { fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { UserStore } from '@/stores/UserStore';
import { UserRow, type UserRowProps } from './UserRow';

const person = { id: 200102, name: 'Marco', surname: 'Rossi', trust: 87 };
const press = () => undefined;

beforeEach(() => LanguageStore.init('en'));
afterEach(() => {
  UserStore.reset();
  NavigationStore.reset();
});

it('opens the profile and then runs the callback; the current user’s picture isn’t clickable', () => {
  UserStore.set('user.id', 200101);
  const callback = vi.fn();
  const { currentUrl } = renderInRouter(
    '/social',
    <>
      <UserRow {...person} id={200101} name="Me" />
      <UserRow {...person} callback={() => callback(NavigationStore.history.at(-1))} />
    </>,
  );
  fireEvent.click(screen.getByRole('button'));
  expect(currentUrl()).toBe('/profile/200102');
  expect(callback).toHaveBeenCalledWith('/profile/200102');
});

it.each<[Partial<UserRowProps>, string[]]>([
  [{ onPressCheckmark: press, onPressClose: press }, ['Accept Marco Rossi', 'Remove Marco Rossi']],
  [{ onPressSend: press, onPressClose: press }, ['Add Marco Rossi']],
  [{ onPressSend: press, sendIcon: 'flight' }, ['Invite Marco Rossi']],
  [{ onPressSend: press, invited: true }, ['Marco Rossi is invited']],
  [{ onPressSend: press, chosen: true }, ['Choose Marco Rossi']],
  [{ onPressClose: press, invited: true }, []],
  [{ onPressContact: press, secret: true }, ['Message Marco R.']],
])('with %o shows the buttons %o', (props, names) => {
  renderInRouter('/social', <UserRow {...person} {...props} id="import-7" />);
  expect(screen.queryAllByRole('button').map((button) => button.getAttribute('aria-label'))).toEqual(names);
});

it('shows the reliability unless there is a description', async () => {
  const { container } = renderInRouter(
    '/social',
    <>
      <UserRow {...person} trust={0} />
      <UserRow {...person} trust={null} />
      <UserRow {...person} description={{ id: 'NotFound.message' }} />
    </>,
  );
  const lines = [...container.querySelectorAll('.ListItemCard--middle')].map(
    ({ textContent }) => textContent,
  );
  expect(lines).toEqual(['Marco Rossi0% Reliability', 'Marco Rossi', 'Marco RossiNo results found']);
});
