import { PageLayout, type PageLayoutProps } from './PageLayout';
import './BottomBar.css';

/** Pins the buttons of a flow's step to the bottom of the screen, and keeps the end of the page clear of them. */
export function BottomBar(props: PageLayoutProps) {
  return (
    <>
      <div className="BottomBar--spacer" data-first />
      {props.onBack && <div className="BottomBar--spacer" />}
      <div className="BottomBar">
        <PageLayout {...props} />
      </div>
    </>
  );
}
