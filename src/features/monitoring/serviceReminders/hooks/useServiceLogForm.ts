/*
 * Holds the state of the form that logs a service for one reminder, from its starting values to
 * the saved entry. Sending checks the values first, and only a form without mistakes is turned
 * into a history entry and saved.
 */
import { useState } from 'react';
import type { ServiceReminder } from '@/core/records/serviceReminder';
import { useSave } from '@/ui/controls/useSave';
import { findMistakes, type Mistake, type ServiceLogForm, startForm, toHistoryEntry } from '../serviceLog';
import { createMaintenanceHistory } from '../state/reminders';
import { createMaintenanceHistorySaga } from '../workers/reminders';

export function useServiceLogForm(reminder: ServiceReminder, onSaved: () => void) {
  // The initializer runs on the first render only, so a reminder that changes later does not
  // overwrite what was typed.
  const [form, setForm] = useState(() => startForm(reminder));
  const [mistakes, setMistakes] = useState<Mistake[]>([]);
  const [isSaved, setSaved] = useState(false);
  const { isSending, mustWait, send: sendEntry } = useSave(createMaintenanceHistorySaga);

  const dismiss = (field: keyof ServiceLogForm) =>
    setMistakes((found) => found.filter((other) => other !== field));

  // Takes the field first and returns its change handler. A change also clears that field's
  // mistake, which is not checked again until the next send.
  const edit =
    <Field extends keyof ServiceLogForm>(field: Field) =>
    (value: ServiceLogForm[Field]) => {
      setForm((held) => ({ ...held, [field]: value }));
      dismiss(field);
    };

  function send() {
    // The form still takes taps while it slides away.
    if (isSaved) return;
    const found = findMistakes(form);
    setMistakes(found);
    if (found.length > 0) return;
    sendEntry(createMaintenanceHistory(toHistoryEntry(form, reminder))).then(
      () => {
        setSaved(true);
        onSaved();
      },
      // The form keeps its values for another try.
      () => {},
    );
  }

  return { form, mistakes, isSending, mustWait, edit, dismiss, send };
}
