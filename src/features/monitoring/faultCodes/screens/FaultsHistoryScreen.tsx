/*
 * Puts the search, status choice, list and date picker of the fault code history inside a loader
 * for the module that they depend on.
 */
import { useState } from 'react';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { CodeSearch } from '../components/CodeSearch';
import { DatePickerBar } from '../components/DatePickerBar';
import { FaultsHistoryList } from '../components/FaultsHistoryList';
import { StatusRadioButtons } from '../components/StatusRadioButtons';
import { createDtcModule } from '../module';

/** The codes that the vehicle in focus raised in a period. */
export function FaultsHistoryScreen() {
  // The initialiser runs once per mount, so the loader gets the same array and module on later
  // renders; building them inline would create new ones each time.
  const [modules] = useState(() => [createDtcModule()]);
  return (
    <ModuleLoader modules={modules}>
      <CodeSearch />
      <StatusRadioButtons />
      <FaultsHistoryList />
      <DatePickerBar />
    </ModuleLoader>
  );
}
