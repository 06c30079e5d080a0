import { useMemo } from 'react';
import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { AppTheme } from './appTheme';
import { useAppTheme } from './useAppTheme';

/** A property is a value, or a function from the hook's argument to the value. */
type Themed<Style> = { [P in keyof Style]: Style[P] | ((argument: never) => Style[P]) };
type ThemedSheet = Record<string, Themed<ViewStyle> | Themed<TextStyle> | Themed<ImageStyle>>;

type Plain<Value> = Value extends (argument: never) => infer Result ? Result : Value;
type Resolved<Sheet> = { [Name in keyof Sheet]: { [P in keyof Sheet[Name]]: Plain<Sheet[Name][P]> } };

type ArgumentIn<Value> = Value extends (argument: infer Argument) => unknown ? Argument : never;
type ArgumentOf<Sheet> = {
  [Name in keyof Sheet]: { [P in keyof Sheet[Name]]-?: ArgumentIn<Sheet[Name][P]> }[keyof Sheet[Name]];
}[keyof Sheet];
type HookParameters<Argument> = [Argument] extends [never] ? [] : [argument: Argument];

/**
 * Declares the styles of a component once, outside it, as a function of the theme. The hook that comes
 * back gives the styles; it takes the argument that function-valued properties ask for, compared by identity.
 */
export function makeThemedStyles<const Sheet extends ThemedSheet>(factory: (theme: AppTheme) => Sheet) {
  /** Styles that ask for no argument serve every component, so a long list builds them once. */
  const shared = new WeakMap<AppTheme, Resolved<Sheet>>();

  function resolve(theme: AppTheme, argument: unknown): Resolved<Sheet> {
    const known = shared.get(theme);
    if (known) return known;

    let asksForArgument = false;
    const entries = Object.entries<object>(factory(theme)).map(([name, style]) => {
      const properties = Object.entries(style).map(([property, value]) => {
        if (typeof value !== 'function') return [property, value];
        asksForArgument = true;
        return [property, value(argument)];
      });
      return [name, Object.fromEntries(properties)];
    });
    const sheet = Object.fromEntries(entries);
    // Prepares the styles in place; its own result has lost their types.
    StyleSheet.create(sheet);
    if (!asksForArgument) shared.set(theme, sheet);
    return sheet;
  }

  // biome-ignore lint/correctness/noComponentHookFactories: the factory runs once, when its module loads
  return function useThemedStyles(...[argument]: HookParameters<ArgumentOf<Sheet>>): Resolved<Sheet> {
    const theme = useAppTheme();
    // By hand, because callers rely on the same styles object while the argument stays.
    return useMemo(() => resolve(theme, argument), [theme, argument]);
  };
}
