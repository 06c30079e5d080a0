/*
 * Turns a module loader into a component that shows a spinner until the code arrives. Call it
 * outside render: each call makes a new component type, which React would mount afresh.
 */
import { type ComponentType, lazy, Suspense } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

/** A screen whose code loads when it is first opened. */
export function lazyScreen<Name extends string>(
  name: Name,
  load: () => Promise<Record<Name, ComponentType>>,
): ComponentType {
  const Screen = lazy(async () => ({ default: (await load())[name] as ComponentType }));
  return function LazyScreen() {
    return (
      <Suspense fallback={<ActivityIndicator style={styles.waiting} />}>
        <Screen />
      </Suspense>
    );
  };
}

const styles = StyleSheet.create({ waiting: { flex: 1 } });
