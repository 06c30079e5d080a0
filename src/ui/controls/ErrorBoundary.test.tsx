/*
 * Drives the boundary with a child that throws on demand, and checks the report, the retry button
 * and the empty fallback.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { reportError } from '@/platform/crashReporting';
import { ErrorBoundary } from './ErrorBoundary';

// Jest hoists this above the imports, so the boundary gets the mock too.
jest.mock('@/platform/crashReporting', () => ({ reportError: jest.fn() }));

const fault = new Error('odd value');
/**
 * Read on each render of `Feature`, so changing it before a press decides whether the retry
 * succeeds.
 */
const feature = { isBroken: true };

function Feature() {
  if (feature.isBroken) throw fault;
  return <Text>feature</Text>;
}

function draw(fallback?: null, onLastRetry?: () => void) {
  feature.isBroken = true;
  // React logs errors that a boundary catches; this keeps them out of the test output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  render(
    <>
      <Text>neighbour</Text>
      <ErrorBoundary fallback={fallback} onLastRetry={onLastRetry}>
        <Feature />
      </ErrorBoundary>
    </>,
  );
}

test('a fault is reported and stays where it is, with a way on that needs no provider', () => {
  draw();
  expect(reportError).toHaveBeenCalledWith(fault);
  expect(screen.getByText('neighbour')).toBeOnTheScreen();
  feature.isBroken = false;
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(screen.getByText('feature')).toBeOnTheScreen();
});

test('what fails again and again is left to the last way out', () => {
  const restart = jest.fn();
  // The feature stays broken throughout: the first retry just fails again, and the second one
  // calls `restart`.
  draw(undefined, restart);
  const retry = () => fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  retry();
  expect(restart).not.toHaveBeenCalled();
  retry();
  expect(restart).toHaveBeenCalledTimes(1);
});

test('a banner that fails is simply not there', () => {
  // Null asks for no fallback at all, unlike `undefined`, which leaves the one with the retry
  // button.
  draw(null);
  expect(screen.getByText('neighbour')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});
