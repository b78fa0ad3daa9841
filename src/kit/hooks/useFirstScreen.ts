import { useEffect, useState } from 'react';
import { firstScreen } from '@/lib/firstScreen';

/** Whether the first screen has loaded. Load optional content only afterwards, to keep the network free. */
export function useFirstScreen(): boolean {
  const [isLoaded, setLoaded] = useState(firstScreen.isLoaded);
  useEffect(() => void firstScreen.whenReady().then(() => setLoaded(true)), []);
  return isLoaded;
}
