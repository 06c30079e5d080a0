import { useEffect, useRef, useState } from 'react';
import { nameMappedFilters } from '../catalogue/predefinedFilters';
import type { FilterName, LoaderContext, OptionsByFilter, SearchParams } from '../types';
import { useLatestLoad } from './useLatestLoad';

const DEBOUNCE = 200;

export interface SearchSettings<Name extends FilterName> {
  /** The kind of filter whose loader is asked. */
  searchFilter: Name;
  searchParams?: SearchParams;
  /** Waits for a pause in the typing. */
  shouldDebounceList?: boolean;
  /** May replace the text that is searched for, and gives the loader its context. */
  preSearchCallback?: (search: { searchFilter: Name; searchStr: string }) => {
    searchStr?: string;
    searchOptions?: LoaderContext;
  };
  /** May replace what was found. */
  postSearchCallback?: (found: { data: OptionsByFilter[Name][]; searchFilter: Name }) => {
    data?: OptionsByFilter[Name][];
  };
}

async function search<Name extends FilterName>(searchStr: string, settings: SearchSettings<Name>) {
  const { searchFilter, searchParams, preSearchCallback, postSearchCallback } = settings;
  const asked = preSearchCallback?.({ searchFilter, searchStr });
  const { getOptionsAsync } = nameMappedFilters[searchFilter];
  const data =
    (await getOptionsAsync?.(asked?.searchStr ?? searchStr, searchParams, asked?.searchOptions ?? null)) ??
    [];
  return postSearchCallback?.({ data, searchFilter }).data ?? data;
}

/** A text and the options that the catalogue finds for it. */
export function useListSearch<Name extends FilterName>(settings: SearchSettings<Name>) {
  const [text, setText] = useState('');
  const { items, load, reset, ...progress } = useLatestLoad<OptionsByFilter[Name]>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function changeText(newText = ''): void {
    setText(newText);
    clearTimeout(timer.current);
    const start = () => load(() => search(newText, settings));
    if (settings.shouldDebounceList) timer.current = setTimeout(start, DEBOUNCE);
    else start();
  }

  function clearText(): void {
    clearTimeout(timer.current);
    setText('');
  }

  return { ...progress, text, results: items, changeText, clearText, clearResults: reset };
}
