import { createContext, type ReactNode, useContext, useRef } from 'react';

/** Each widget has rows of its own; whoever reads its data names their type. */
type Strategy = (data: never) => unknown;

const WidgetIdContext = createContext<string | null>(null);
const StrategyContext = createContext<Strategy | undefined>(undefined);
const ChartRefContext = createContext<{ getChartRef: () => unknown } | null>(null);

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

/** Keeps a place for a widget's chart; no visual puts itself there so far. */
export function ChartRefProvider({ children }: { children: ReactNode }) {
  const chart = useRef<unknown>(undefined);
  return <ChartRefContext value={{ getChartRef: () => chart.current }}>{children}</ChartRefContext>;
}

/** Null outside a widget. */
export const useChartRef = () => useContext(ChartRefContext);

/** Null outside a widget. */
export const useWidgetId = () => useContext(WidgetIdContext);

export const useDataPreprocessor = () => useContext(StrategyContext);
