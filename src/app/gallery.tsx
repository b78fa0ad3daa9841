import '@/ui/fonts.css';
import '@/ui/tokens.css';
import '@/ui/utilities.css';
import { Suspense } from 'react';
import { createRoot } from 'react-dom/client';
import { BrowserRouter } from 'react-router';
import { MVCacheConfig } from '@/kit/cache/MVCacheConfig';
import { FeedbackProvider } from '@/ui/FeedbackProvider';
import Gallery from '@/ui/gallery/Gallery';
import { RootOverlays } from '@/ui/RootOverlays';

createRoot(document.getElementById('root') as HTMLElement).render(
  <MVCacheConfig>
    <FeedbackProvider>
      <BrowserRouter>
        <RootOverlays />
        <Suspense>
          <Gallery />
        </Suspense>
      </BrowserRouter>
    </FeedbackProvider>
  </MVCacheConfig>,
);
