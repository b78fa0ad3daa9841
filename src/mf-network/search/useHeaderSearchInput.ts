import { useRef } from 'react';
import { flushSync } from 'react-dom';
import { useNavigate } from 'react-router';
import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import type { SearchFieldProps } from '@/kit/page/topBar/SearchField';
import { useNetworkStore } from '../NetworkStore';

/**
 * What the search field of any other page needs: the first letter opens the search, whose own field goes on from there. Until
 * that can stand at once, this one takes what is typed, so that no letter gets lost between the two.
 */
export function useHeaderSearchInput(): SearchFieldProps {
  const store = useNetworkStore();
  const navigate = useNavigate();
  const { preloadScreen } = useMicroFrontend();
  const isReady = useRef(false);

  const prepare = async () => {
    await preloadScreen('/search').catch(console.warn);
    isReady.current = true;
  };
  const open = ({ isConnected, value }: HTMLInputElement) => {
    if (!isConnected || !value) return;
    // The focus goes from field to field in one step: otherwise phones close their keyboard.
    flushSync(() => void navigate(store.goOnWith(value)));
  };

  return {
    // The bar has a listener of its own for the focus.
    onFocusCapture: () => void prepare(),
    onInput({ currentTarget: field }) {
      if (isReady.current) open(field);
      else void prepare().then(() => open(field));
    },
  };
}
