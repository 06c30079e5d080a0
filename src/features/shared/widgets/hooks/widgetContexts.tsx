import { createContext, type ReactNode, useContext } from 'react';

/** Each widget has rows of its own; whoever reads its data names their type. */
type Strategy = (data: never) => unknown;

const WidgetIdContext = createContext<string | null>(null);
const StrategyContext = createContext<Strategy | undefined>(undefined);

export const WidgetIdProvider = WidgetIdContext.Provider;

export function DataPreprocessor({
  dataProcessStrategy,
  children,
}: {
  dataProcessStrategy?: Strategy;
  children: ReactNode;
}) {
  return <StrategyContext value={dataProcessStrategy}>{children}</StrategyContext>;
}

/** Null outside a widget. */
export const useWidgetId = () => useContext(WidgetIdContext);

export const useDataPreprocessor = () => useContext(StrategyContext);
