import '@/kit/styles/fonts.css';
import '@/kit/styles/tokens.css';
import { Suspense } from 'react';
import { createRoot } from 'react-dom/client';
import { BrowserRouter } from 'react-router';
import { MVCacheConfig } from '@/kit/cache/MVCacheConfig';
import Gallery from '@/ui/gallery/Gallery';
import { FeedbackProvider } from '@/ui/messages/FeedbackProvider';
import { RootOverlays } from '@/ui/overlays/RootOverlays';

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
