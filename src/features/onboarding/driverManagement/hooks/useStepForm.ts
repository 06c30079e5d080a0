import { useRef, useState } from 'react';
import type { ScrollViewInstance, ViewInstance } from 'react-native';
import { findErrors, type Rules } from '../formRules';

/**
 * The values of one step of a form. Its errors show from the first submit on, and then follow every change; a submit that
 * is refused scrolls to the first of them.
 */
export function useStepForm<Values extends object>(initial: Values, rules: Rules<Values>) {
  const [values, setValues] = useState(initial);
  const [wasSubmitted, setSubmitted] = useState(false);
  const found = findErrors(values, rules);
  const isValid = Object.keys(found).length === 0;
  const errors: typeof found = wasSubmitted ? found : {};
  const [page, setPage] = useState<ScrollViewInstance | null>(null);
  const fields = useRef<{ [Field in keyof Values]?: ViewInstance | null }>({});

  // A frame later, when the errors have taken their room.
  const showFirstError = () =>
    requestAnimationFrame(() => {
      const content = page?.getInnerViewRef();
      const first = Object.keys(found)[0] as keyof Values;
      if (content) fields.current[first]?.measureLayout(content, (_x, y) => page?.scrollTo({ y }));
    });

  /** What any field needs to show its error and be found. */
  const mark = <Field extends keyof Values>(field: Field) => ({
    error: errors[field],
    fieldRef: (view: ViewInstance | null) => {
      fields.current[field] = view;
    },
  });

  const change = <Field extends keyof Values>(field: Field, value: Values[Field]) =>
    setValues((current) => ({ ...current, [field]: value }));

  return {
    values,
    /** For the page that the step stands on. */
    scrollRef: setPage,
    mark,
    isValid,
    change,
    /** What a text field needs to stand for one of the values. */
    bind: <Field extends keyof Values>(field: Field) => ({
      ...mark(field),
      value: values[field],
      onChangeText: (text: Values[Field]) => change(field, text),
    }),
    reset(next: Values) {
      setValues(next);
      setSubmitted(false);
    },
    submit(onValid: () => void) {
      setSubmitted(true);
      if (isValid) onValid();
      else showFirstError();
    },
  };
}
