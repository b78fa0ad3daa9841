import { PageLayout, type PageLayoutProps } from './PageLayout';
import './BottomBar.css';

/** The buttons of a flow's step, pinned to the bottom of the screen. The end of the page is kept clear of them. */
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
