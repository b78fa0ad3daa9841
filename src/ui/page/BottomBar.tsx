import { PageLayout, type PageLayoutProps } from './PageLayout';
import './BottomBar.css';

/**
 * Buttons of a step in a flow, fixed to the bottom of the screen unless the window is very low. Adds space to
 * the page so that they don't cover its end.
 */
export function BottomBar(props: PageLayoutProps) {
  return (
    <>
      <div className="BottomBar--spacer" data-first />
      {props.onBack && <div className="BottomBar--spacer" />}
      <div className="BottomBar">
        <PageLayout maxWidth={false} {...props} />
      </div>
    </>
  );
}
