/*
 * Picks the drawing for a category and hands it the remaining icon props. The key "group" is dealt
 * with first, since it alone gets a default size; other keys go through the map, and a key missing
 * there falls back to the icon of custom groups.
 */
import type { ComponentType } from 'react';
import { BundleCategoryIcon } from './category/BundleCategoryIcon';
import { CustomCategoryIcon } from './category/CustomCategoryIcon';
import { EducationCategoryIcon } from './category/EducationCategoryIcon';
import { GamingCategoryIcon } from './category/GamingCategoryIcon';
import { GroupCategoryIcon } from './category/GroupCategoryIcon';
import { MusicCategoryIcon } from './category/MusicCategoryIcon';
import { PrivacyCategoryIcon } from './category/PrivacyCategoryIcon';
import { ProductivityCategoryIcon } from './category/ProductivityCategoryIcon';
import { ReadingCategoryIcon } from './category/ReadingCategoryIcon';
import { SportCategoryIcon } from './category/SportCategoryIcon';
import { StreamingCategoryIcon } from './category/StreamingCategoryIcon';
import type { IconProps } from './IconFrame';

/**
 * Some keys share a drawing, such as security and storage with productivity. The key type includes
 * undefined so that a missing variant can be looked up without a check.
 */
const icons = new Map<string | undefined, ComponentType<IconProps>>([
  ['streaming', StreamingCategoryIcon],
  ['music', MusicCategoryIcon],
  ['sport', SportCategoryIcon],
  ['productivity', ProductivityCategoryIcon],
  ['security', ProductivityCategoryIcon],
  ['storage', ProductivityCategoryIcon],
  ['gaming', GamingCategoryIcon],
  ['reading', ReadingCategoryIcon],
  ['privacy', PrivacyCategoryIcon],
  ['education', EducationCategoryIcon],
  ['documentary', EducationCategoryIcon],
  ['photography', EducationCategoryIcon],
  ['bundle', BundleCategoryIcon],
]);

const GROUP_SIZE = { width: 35, height: 35 };

interface CategoryIconProps extends IconProps {
  /** Key of a service's category, or "group". Other values show the icon of custom groups. */
  variant?: string;
}

export function CategoryIcon({ variant, ...icon }: CategoryIconProps) {
  // The style stands before the spread, so a style from the caller replaces the 35 by 35 size as a
  // whole instead of merging with it.
  if (variant === 'group') return <GroupCategoryIcon style={GROUP_SIZE} {...icon} />;
  // "storage" gives ProductivityCategoryIcon; undefined isn't in the map and gives
  // CustomCategoryIcon.
  const Drawing = icons.get(variant) ?? CustomCategoryIcon;
  return <Drawing {...icon} />;
}
