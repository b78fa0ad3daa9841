import { useEffect, useState } from 'react';
import { firstScreen } from '@/lib/firstScreen';

/** Whether the first screen has what it needs: until then, what opens by itself leaves it the network. */
export function useFirstScreen(): boolean {
  const [isFilled, setFilled] = useState(firstScreen.isFilled);
  useEffect(() => void firstScreen.whenItStands().then(() => setFilled(true)), []);
  return isFilled;
}
