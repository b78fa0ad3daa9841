import './TopProgressBar.css';

/** Loading bar at the top of the window while the page stays visible. For micro-frontends. */
export const WaitingBar = () => <div className="TopProgressBar" data-fixed aria-busy="true" />;
