import { type CSSProperties, type ReactNode, useLayoutEffect, useRef } from 'react';
import { useTapShield } from '#ui/pages/useTapShield.ts';
import { StepIndicator, type StepIndicatorProps } from './StepIndicator.tsx';
import css from './StepIndicatorPage.module.css';

interface StepIndicatorPageProps extends StepIndicatorProps {
  /** The form of the current step. */
  children: ReactNode;
}

/** Fills a page with the steps of a long form and the current one's content, which scrolls. */
export function StepIndicatorPage({ children, ...indicator }: StepIndicatorPageProps) {
  const count = indicator.steps.length;
  const content = useRef<HTMLElement>(null);
  const shownStep = useRef(indicator.currentStep);
  // Each step begins at its top, also for a keyboard and a screen reader.
  useLayoutEffect(() => {
    if (indicator.currentStep === shownStep.current) return;
    shownStep.current = indicator.currentStep;
    content.current?.scrollTo(0, 0);
    content.current?.focus({ preventScroll: true });
  }, [indicator.currentStep]);
  useTapShield(indicator.currentStep);
  const share = count < 4 ? 1 / (count - 0.5) : 2 / count;
  return (
    <div className={css.page}>
      <div className={css.indicator} style={{ '--share': share } as CSSProperties}>
        <StepIndicator {...indicator} />
      </div>
      <section
        ref={content}
        className={css.content}
        aria-label={indicator.steps[indicator.currentStep]?.title}
        tabIndex={-1}
      >
        {children}
      </section>
    </div>
  );
}
