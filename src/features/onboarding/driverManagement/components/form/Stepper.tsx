import { Children, createContext, type ReactNode, use, useState } from 'react';
import { shielding } from '@/ui/controls/secondTap';

interface Stepper {
  currentStep: number;
  nextStep: () => void;
  prevStep: () => void;
}

export const StepperContext = createContext<Stepper | undefined>(undefined);

/** Shows one of its children at a time; absent children are no steps. */
export function StepperProvider({ children }: { children: ReactNode }) {
  const steps = Children.toArray(children);
  const [index, setIndex] = useState(0);
  const currentStep = Math.min(index, steps.length - 1);
  // All steps have their main button in the same place.
  const nextStep = shielding(() => setIndex(currentStep + 1));
  const prevStep = shielding(() => setIndex(Math.max(0, currentStep - 1)));
  return <StepperContext value={{ currentStep, nextStep, prevStep }}>{steps[currentStep]}</StepperContext>;
}

export function useStepper(): Stepper {
  const stepper = use(StepperContext);
  if (!stepper) throw new Error('useStepper must be used within a StepperProvider');
  return stepper;
}
