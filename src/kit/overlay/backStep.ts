const currentStep = (): unknown => window.history.state?.backStep;

/** Whether the next step back closes something on the screen instead of leaving it. */
export const hasBackStep = (): boolean => currentStep() !== undefined;

/**
 * Adds a step to the browser's history that stands for something open on the screen, so that the phone's back gesture
 * closes that. The answer takes the step out again, and says when it is gone.
 */
export function addBackStep(onBack: () => void): () => Promise<void> {
  const below = JSON.stringify(window.history.state);
  const step = Math.random();
  let isOpen = true;
  let end: () => void = () => undefined;

  const gone = new Promise<void>((resolve) => {
    const follow = (event: PopStateEvent) => {
      if (event.state?.backStep === step) return;
      // The routers have never heard of the step: for them nothing has moved.
      if (JSON.stringify(event.state) === below) event.stopImmediatePropagation();
      end();
      if (isOpen) onBack();
    };
    end = () => {
      window.removeEventListener('popstate', follow, true);
      resolve();
    };
    window.addEventListener('popstate', follow, true);
  });
  window.history.pushState({ ...window.history.state, backStep: step }, '');

  return () => {
    // Another page was opened on top of it: there it stays.
    if (currentStep() !== step) end();
    else if (isOpen) window.history.back();
    isOpen = false;
    return gone;
  };
}
