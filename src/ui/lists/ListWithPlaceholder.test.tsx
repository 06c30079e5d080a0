import { configureStore } from '@reduxjs/toolkit';
import { fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { renderWithTheme } from '@/ui/theme/renderWithTheme';
import { type ListHandle, ListWithPlaceholder } from './ListWithPlaceholder';

test.each([true, false])(
  'rows and loading (%s) come from the store; a loading list never ends',
  (loading) => {
    const store = configureStore({
      reducer: () => ({ vehicle: { vehicleList: { list: ['MH12'], loading } } }),
    });
    const list = createRef<ListHandle<string>>();
    const onEndReached = jest.fn();
    renderWithTheme(
      <Provider store={store}>
        <ListWithPlaceholder
          ref={list}
          dataKey="vehicle.vehicleList.list"
          loadingKey="vehicle.vehicleList.loading"
          renderItem={({ item }) => <Text>{item.toLowerCase()}</Text>}
          placeholder={<Text>…</Text>}
          placeholderCount={3}
          onEndReached={onEndReached}
        />
      </Provider>,
    );
    list.current?.props.onEndReached?.({ distanceFromEnd: 0 });
    expect(screen.getByText('mh12')).toBeTruthy();
    expect(screen.queryAllByText('…')).toHaveLength(loading ? 3 : 0);
    expect(onEndReached).toHaveBeenCalledTimes(loading ? 0 : 1);
  },
);

test('after a failed page the rows are followed by another try', () => {
  const onTryAgain = jest.fn();
  const row = { data: ['mh12'], renderItem: () => null, onTryAgain };
  renderWithTheme(
    <Provider store={configureStore({ reducer: () => ({}) })}>
      <ListWithPlaceholder {...row} data={[]} />
      <ListWithPlaceholder {...row} loading />
      <ListWithPlaceholder {...row} />
    </Provider>,
  );
  fireEvent.press(screen.getByRole('button', { name: /try again/i }));
  expect(onTryAgain).toHaveBeenCalledTimes(1);
});

test('a row that fails is named, and costs no other', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const vehicles = [{ plate: 'MH12AB1234', speed: 40 }, { plate: 'KA01CD5678' }];
  renderWithTheme(
    <Provider store={configureStore({ reducer: () => ({}) })}>
      <ListWithPlaceholder
        data={vehicles}
        keyExtractor={({ plate }) => plate}
        renderItem={({ item }) => {
          if (item.speed === undefined) throw new Error('odd record');
          return <Text>{item.speed}</Text>;
        }}
      />
    </Provider>,
  );
  expect(screen.getByText('40')).toBeTruthy();
  expect(screen.getByTestId('plain-row')).toHaveTextContent(/5678/);
});
