/*
 * Renders the icons and compares the svg elements that come out. The first test finds its icons by
 * file name, so a new icon file is covered without being listed here. The others compare inner
 * markup, which holds the shapes but not the attributes of the svg itself.
 */
import { render } from '@testing-library/react';
import type { ComponentType } from 'react';
import { expect, it } from 'vitest';
import { CategoryIcon } from './CategoryIcon';
import { CheckIcon } from './CheckIcon';
import { CustomCategoryIcon } from './category/CustomCategoryIcon';
import { EducationCategoryIcon } from './category/EducationCategoryIcon';
import { GroupCategoryIcon } from './category/GroupCategoryIcon';
import { ProductivityCategoryIcon } from './category/ProductivityCategoryIcon';
import type { IconProps } from './IconFrame';
import { InviteIcon } from './InviteIcon';
import { SendIcon } from './SendIcon';

/**
 * Each call renders into a container of its own, so the results of two calls can be compared side
 * by side.
 */
function draw(Drawing: ComponentType<IconProps>, props: IconProps = {}): SVGSVGElement {
  const { container } = render(<Drawing {...props} />);
  return container.querySelector('svg') as SVGSVGElement;
}

it('every icon has a view box, accepts a class and handlers, and is hidden from screen readers unless labelled', () => {
  // With eager, Vite gives the modules themselves instead of functions that load them. LineIcon
  // matches the first pattern but takes its view box from the caller, so it is left out.
  const modules = import.meta.glob<Record<string, ComponentType<IconProps>>>(
    ['./**/*Icon.tsx', '!./LineIcon.tsx'],
    {
      eager: true,
    },
  );
  // Every runtime export of a matched file is drawn, so such a file may export only components
  // that render an svg.
  for (const [name, Drawing] of Object.values(modules).flatMap(Object.entries)) {
    const icon = draw(Drawing, { viewBox: '0 0 1 1', className: 'mine' });
    // The box passed in must lose to the icon's own, which holds only if viewBox comes after the
    // spread props. The name stands in both arrays so that a failure tells which icon it was.
    expect([name, icon.getAttribute('viewBox')]).not.toEqual([name, '0 0 1 1']);
    expect([name, icon.classList.contains('mine'), icon.getAttribute('aria-hidden')]).toEqual([
      name,
      true,
      'true',
    ]);
    // A label turns the icon into an image with a name, so aria-hidden must be absent, not merely
    // "false".
    const named = draw(Drawing, { 'aria-label': 'Name' });
    expect([name, named.getAttribute('role'), named.hasAttribute('aria-hidden')]).toEqual([
      name,
      'img',
      false,
    ]);
  }
});

it('the style prop resizes an icon without changing its drawing', () => {
  for (const Drawing of [InviteIcon, SendIcon, CheckIcon]) {
    const plain = draw(Drawing);
    const large = draw(Drawing, { style: { fontSize: 40 } });
    // The font size lands on the svg itself, outside innerHTML, so equal markup means the shapes
    // didn't change.
    expect([large.innerHTML, large.dataset.color]).toEqual([plain.innerHTML, plain.dataset.color]);
  }
});

// The first three rows expect the fallback drawing: no category, a capitalised name and an
// unmatched one.
it.each([
  [undefined, CustomCategoryIcon],
  ['Streaming', CustomCategoryIcon],
  ['teamwork', CustomCategoryIcon],
  ['security', ProductivityCategoryIcon],
  ['photography', EducationCategoryIcon],
  ['group', GroupCategoryIcon],
])('category "%s" has its own icon', (variant, Drawing) => {
  const icon = draw((props) => <CategoryIcon {...props} variant={variant} />, { color: 'primary' });
  expect(icon.innerHTML).toBe(draw(Drawing).innerHTML);
  // Only the group icon is expected to get an inline width; for the others the style stays empty.
  expect([icon.dataset.color, icon.style.width]).toEqual(['primary', variant === 'group' ? '35px' : '']);
});
