import type { CSSProperties } from 'react';
import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import css from './StepIndicator.module.css';

interface StepItem {
  /** May hold a line break, which counts only where steps stand side by side. */
  title: string;
  /** Can be tapped although it lies ahead. */
  tappable?: boolean;
}

export interface StepIndicatorProps {
  steps: readonly StepItem[];
  /** From 0. Steps before it are done, and a tap goes back to them. */
  currentStep: number;
  onStepTapped: (step: number) => void;
}

/** The numbered steps of a long form: a row above it, or a column beside it on a wide screen. */
export function StepIndicator({ steps, currentStep, onStepTapped }: StepIndicatorProps) {
  const { text } = useTexts();
  const words = steps.flatMap(({ title }) => title.split(/\s/));
  const titleSize = { '--steps': steps.length, '--letters': Math.max(...words.map(({ length }) => length)) };
  return (
    <ol className={css.steps} style={titleSize as CSSProperties}>
      {steps.map(({ title, tappable }, step) => {
        const isDone = step < currentStep;
        const isActive = step === currentStep;
        return (
          <li key={title} className={css.step} data-done={isDone} data-active={isActive}>
            <PlainButton
              className={css.node}
              aria-current={isActive ? 'step' : undefined}
              disabled={!tappable && !isDone}
              onTap={() => onStepTapped(step)}
            >
              <span className={css.circle}>
                {isDone ? (
                  <Icon
                    path="assets/images/icons/ic_sold_by.svg"
                    size={22.5}
                    color="var(--on-dark)"
                    label={text('btnDone')}
                  />
                ) : (
                  step + 1
                )}
              </span>
              <span className={css.title}>{title}</span>
            </PlainButton>
          </li>
        );
      })}
    </ol>
  );
}
