import { configureStore } from '@reduxjs/toolkit';
import { screen } from '@testing-library/react-native';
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
