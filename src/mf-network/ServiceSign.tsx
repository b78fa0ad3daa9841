import { useState } from 'react';
import { CategoryIcon } from '@/icons/CategoryIcon';
import type { SharingService } from '@/services/groups/catalogue';
import { serviceImage } from '@/services/groups/serviceImages';
import './ServiceSign.css';

/** What one knows a service by, in a small box: its picture, or else the icon of its category. */
export function ServiceSign(service: Pick<SharingService, 'tag' | 'coverImage' | 'categories'>) {
  const [isMissing, setMissing] = useState(false);
  // What people make up themselves is no service with a picture.
  const picture = service.tag === 'custom' ? undefined : serviceImage(service);
  if (!picture || isMissing) return <CategoryIcon variant={service.categories?.[0]} />;
  return <img className="ServiceSign" src={picture} alt="" loading="lazy" onError={() => setMissing(true)} />;
}
