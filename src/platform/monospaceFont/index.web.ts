export const MONOSPACE_FONT: string = 'ui-monospace, Menlo, Consolas, monospace';
