import { useIsWide } from '@/kit/hooks/useIsWide';
import { PageLayout, type PageLayoutProps } from './PageLayout';
import './BottomBar.css';

/**
 * The buttons of a flow's step. Phones have them pinned to the bottom of the screen, and the end of the page kept clear of
 * them; wide screens have them at the end of the page.
 */
export function BottomBar(props: PageLayoutProps) {
  const isWide = useIsWide();
  return (
    <>
      <div className="BottomBar--spacer" data-first />
      {props.onBack && <div className="BottomBar--spacer" />}
      <div className="BottomBar">
        <PageLayout {...(isWide && { maxWidth: false })} {...props} />
      </div>
    </>
  );
}
