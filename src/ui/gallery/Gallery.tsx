import { type ComponentType, useEffect } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { SampleErrorBoundary } from './SampleErrorBoundary';
import './Gallery.css';

/** Each family of components has its own file, such as `Buttons.gallery.tsx`. */
const families = import.meta.glob<ComponentType>('../../**/*.gallery.tsx', {
  eager: true,
  import: 'default',
});

const nameOf = (path: string) => path.replace(/^.*\/|\.gallery\.tsx$/g, '');

/**
 * Catalogue of all components in their states. `?family=Buttons` shows one family, `?language=it` sets the
 * language.
 */
export default function Gallery() {
  const query = new URLSearchParams(window.location.search);
  const family = query.get('family');
  const language = query.get('language') ?? 'en';

  useEffect(() => {
    void LanguageStore.init(language);
  }, [language]);

  return (
    <main className="Gallery">
      <nav>
        <a href="?">All</a>
        {Object.keys(families).map((path) => (
          <a key={path} href={`?family=${nameOf(path)}`}>
            {nameOf(path)}
          </a>
        ))}
      </nav>
      {Object.entries(families)
        .filter(([path]) => !family || nameOf(path) === family)
        .map(([path, Family]) => (
          <section key={path}>
            <h1>{nameOf(path)}</h1>
            <SampleErrorBoundary>
              <Family />
            </SampleErrorBoundary>
          </section>
        ))}
    </main>
  );
}
