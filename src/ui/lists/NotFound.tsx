/*
 * Shows a picture and a translated message where there is nothing to list.
 */
import type { ReactNode } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { Translate } from '@/i18n/Translate';
import { NotFoundIllustration } from '@/icons/NotFoundIllustration';
import './NotFound.css';

export interface NotFoundProps {
  image?: ReactNode;
  message?: TextKey;
}

/**
 * Defaults replace only undefined, so `image={null}` leaves out the picture.
 */
export function NotFound({ image = <NotFoundIllustration />, message = 'NotFound.message' }: NotFoundProps) {
  return (
    <div className="NotFound">
      {image}
      <Translate name={message} component="p" />
    </div>
  );
}
