import { Children, type ReactNode, useRef, useState } from 'react';
import { useMouseSwipe } from './useMouseSwipe';
import './SwipeSlider.css';

interface SwipeSliderProps {
  children: ReactNode;
  names: readonly string[];
  onStepChange: (step: number) => void;
  /** Reserves the height of the dots for a single item, because another one may load later. */
  reservesDots?: boolean;
}

/** Carousel with a dot for each item, which selects it. */
export function SwipeSlider({ children, names, onStepChange, reservesDots = false }: SwipeSliderProps) {
  const list = useRef<HTMLDivElement>(null);
  const [step, setStep] = useState(0);
  const items = Children.toArray(children);

  const updateStep = () => {
    const { scrollLeft = 0, clientWidth = 1 } = list.current ?? {};
    const next = Math.round(scrollLeft / (clientWidth || 1));
    if (next === step) return;
    setStep(next);
    onStepChange(next);
  };
  const goTo = (index: number) =>
    list.current?.scrollTo({ left: index * list.current.clientWidth, behavior: 'smooth' });
  useMouseSwipe(list);

  return (
    <div className="SwipeSlider">
      <div ref={list} className="SwipeSlider--items" onScroll={updateStep}>
        {items.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the items never change their order
          <div key={index} className="SwipeSlider--item" inert={index !== step}>
            {item}
          </div>
        ))}
      </div>
      {(items.length > 1 || reservesDots) && (
        <div className="SwipeSlider--dots">
          {items.length > 1 &&
            items.map((_, index) => (
              <button
                // biome-ignore lint/suspicious/noArrayIndexKey: the items never change their order
                key={index}
                type="button"
                aria-label={names[index]}
                aria-current={index === step || undefined}
                onClick={() => goTo(index)}
              />
            ))}
        </div>
      )}
    </div>
  );
}
