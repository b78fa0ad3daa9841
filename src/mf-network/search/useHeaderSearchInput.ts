import { useRef } from 'react';
import { flushSync } from 'react-dom';
import { useNavigate } from 'react-router';
import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import type { SearchFieldProps } from '@/kit/page/topBar/SearchField';
import { useNetworkStore } from '../NetworkStore';

/**
 * Props for the search field of other pages. Typing opens the search page, whose own field takes over the
 * text and the focus. Until the search page is loaded, this field keeps the input, so that no letter is lost.
 */
export function useHeaderSearchInput(): SearchFieldProps {
  const store = useNetworkStore();
  const navigate = useNavigate();
  const { preloadScreen } = useMicroFrontend();
  const isReady = useRef(false);

  const preloadSearch = async () => {
    await preloadScreen('/search').catch(console.warn);
    isReady.current = true;
  };
  const openSearch = ({ isConnected, value }: HTMLInputElement) => {
    if (!isConnected || !value) return;
    // Moves the focus synchronously: otherwise phones close the keyboard.
    flushSync(() => void navigate(store.resumeSearch(value)));
  };

  return {
    // Not `onFocus`, which would override the one in `defaultSearchProps`.
    onFocusCapture: () => void preloadSearch(),
    onInput({ currentTarget: field }) {
      if (isReady.current) openSearch(field);
      else void preloadSearch().then(() => openSearch(field));
    },
  };
}
