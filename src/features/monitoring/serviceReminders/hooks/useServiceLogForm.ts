import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { ServiceReminder } from '@/core/records/serviceReminder';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { findMistakes, type Mistake, type ServiceLogForm, startForm, toHistoryEntry } from '../serviceLog';
import { createMaintenanceHistory } from '../state/reminders';

export function useServiceLogForm(reminder: ServiceReminder, onSaved: () => void) {
  const dispatch = useDispatch();
  const [form, setForm] = useState(() => startForm(reminder));
  const [mistakes, setMistakes] = useState<Mistake[]>([]);
  const [hasSent, setSent] = useState(false);
  const isSending = useStateAtPath('servicereminders.creating') ?? false;

  // A form that was cancelled while it sent its entry raises the flag too.
  const isSaved = useStateAtPath('servicereminders.maintenanceHistoryCreated') && hasSent;
  const announce = useEffectEvent(onSaved);
  useEffect(() => {
    if (isSaved) announce();
  }, [isSaved]);

  const dismiss = (field: keyof ServiceLogForm) =>
    setMistakes((found) => found.filter((other) => other !== field));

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
    dispatch(createMaintenanceHistory(toHistoryEntry(form, reminder)));
    setSent(true);
  }

  return { form, mistakes, isSending, edit, dismiss, send };
}
