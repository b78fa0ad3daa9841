import '@/ui/fonts.css';
import '@/ui/tokens.css';
import '@/ui/utilities.css';
import { Suspense } from 'react';
import { createRoot } from 'react-dom/client';
import { BrowserRouter } from 'react-router';
import { MVCacheConfig } from '@/kit/cache/MVCacheConfig';
import { FeedbackProvider } from '@/ui/FeedbackProvider';
import Gallery from '@/ui/gallery/Gallery';
import { Toast } from '@/ui/Toast';

createRoot(document.getElementById('root') as HTMLElement).render(
  <MVCacheConfig>
    <FeedbackProvider>
      <BrowserRouter>
        <Toast />
        <Suspense>
          <Gallery />
        </Suspense>
      </BrowserRouter>
    </FeedbackProvider>
  </MVCacheConfig>,
);
