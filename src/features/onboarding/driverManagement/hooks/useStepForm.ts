import { useState } from 'react';
import { findErrors, type Rules } from '../formRules';

/** The values of one step of a form. Its errors show from the first submit on, and then follow every change. */
export function useStepForm<Values extends object>(initial: Values, rules: Rules<Values>) {
  const [values, setValues] = useState(initial);
  const [wasSubmitted, setSubmitted] = useState(false);
  const found = findErrors(values, rules);
  const isValid = Object.keys(found).length === 0;
  const errors: typeof found = wasSubmitted ? found : {};

  const change = <Field extends keyof Values>(field: Field, value: Values[Field]) =>
    setValues((current) => ({ ...current, [field]: value }));

  return {
    values,
    errors,
    isValid,
    change,
    /** What a text field needs to stand for one of the values. */
    bind: <Field extends keyof Values>(field: Field) => ({
      value: values[field],
      error: errors[field],
      onChangeText: (text: Values[Field]) => change(field, text),
    }),
    reset(next: Values) {
      setValues(next);
      setSubmitted(false);
    },
    submit(onValid: () => void) {
      setSubmitted(true);
      if (isValid) onValid();
    },
  };
}
