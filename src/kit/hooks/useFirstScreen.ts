import { useEffect, useState } from 'react';
import { firstScreen } from '@/lib/firstScreen';

/** Whether the first screen has what it needs: until then, what opens by itself leaves it the network. */
export function useFirstScreen(): boolean {
  const [isFilled, setFilled] = useState(firstScreen.isLoaded);
  useEffect(() => void firstScreen.whenReady().then(() => setFilled(true)), []);
  return isFilled;
}
