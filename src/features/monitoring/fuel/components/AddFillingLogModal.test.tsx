/*
 * Drives the filling log dialog against a real store with only the HTTP calls replaced, so a tap
 * runs through the conversion, the request, the store and the callbacks. The helper open draws the
 * dialog for one alert with 12.5 stored and returns the field, and press taps a button by its
 * text. The last tests check the two amount functions on their own.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { httpGet } from '@/core/http/httpGet';
import { httpPost } from '@/core/http/httpPost';
import { createAppStore } from '@/core/store/createAppStore';
import { NO_ACCOUNT } from '@/core/units/accountUnits';
import { getFuelAndMileageMultipliers } from '@/core/units/naturalGas';
import { createUnits, UnitsContext } from '@/core/units/UnitsProvider';
import { createEntityModule } from '@/features/data/entity/module';
import { renderWithTheme } from '@/ui/theme/renderWithTheme';
import { keepAmount, toStoredAmount } from '../fillingAmount';
import { AddFillingLogModal } from './AddFillingLogModal';

jest.mock('@/core/http/httpPost', () => ({ httpPost: jest.fn() }));
jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));
const post = jest.mocked(httpPost);
const get: jest.Mock = jest.mocked(httpGet);

/**
 * The field is found by the text it should start with, so each call also checks how the stored
 * 12.5 is converted for the account.
 */
function open(account = NO_ACCOUNT, amount = '12.5') {
  // Drops the calls and answers of the test before, on which the expectation that nothing was sent
  // depends.
  post.mockReset();
  const store = createAppStore(() => {});
  store.addModules([createEntityModule()]);
  const saved = jest.fn();
  renderWithTheme(
    <Provider store={store}>
      <UnitsContext value={createUnits(account)}>
        <AddFillingLogModal
          alertId="v/1"
          previousValue={12.5}
          closeModal={() => {}}
          closeModalAndRefresh={saved}
        />
      </UnitsContext>
    </Provider>,
  );
  return { store, saved, field: screen.getByDisplayValue(amount) };
}

/**
 * The async act lets the promises that a tap starts settle before the expectations run.
 */
const press = (name: RegExp) => act(async () => fireEvent.press(screen.getByText(name)));

test('what was typed is saved, though the tap on the button leaves the field', async () => {
  const { store, saved, field } = open();
  const alert = { id: 'v/1', actual_filling: { value: 40 } };
  post.mockResolvedValue({ status: { code: 200 }, result: [alert] });
  fireEvent.changeText(field, '40');
  fireEvent(field, 'blur');
  await press(/^save$/i);

  // The slash of the id is encoded in the path, while the callback and the store's key below keep
  // it as it is.
  expect(post).toHaveBeenCalledWith(
    expect.stringContaining('fuel/v%2F1/actual_filling'),
    expect.objectContaining({ body: { value: 40 } }),
  );
  expect(saved).toHaveBeenCalledWith('v/1', { value: 40 });
  expect(store.getState().entity?.hashedEntities['v/1']?.entity_details).toEqual(alert);
});

// A lone point gives no number, and the dialog stops it. A 0 passes that check, but addFillingLog
// gives nothing for it, which shows as a failure.
test.each([
  ['.', /input invalid/i],
  ['0', /failed/i],
])('"%s" is not sent', async (typed, message) => {
  fireEvent.changeText(open().field, typed);
  await press(/^save$/i);
  expect(screen.getByText(message)).toBeTruthy();
  expect(post).not.toHaveBeenCalled();
});

// The post is rejected in both cases, so the alert's own record decides: 12.5 means that the
// delete didn't happen, null that it did.
test.each([
  ['fails says so and leaves the dialog open', { value: 12.5 }, 0],
  ['was done, though its answer is lost, closes the dialog', { value: null }, 1],
])('a delete that %s', async (_, actual_filling, closings) => {
  const { saved } = open();
  post.mockRejectedValue(new Error('Network Error'));
  get.mockResolvedValue({ status: { code: 200 }, result: { entity_details: { id: 'v/1', actual_filling } } });
  await press(/^delete$/i);
  expect(post.mock.calls[0]?.[1].body).toEqual({ value: null });
  expect(screen.queryAllByText(/failed/i)).toHaveLength(1 - closings);
  expect(saved).toHaveBeenCalledTimes(closings);
});

// The stored 12.5 litres are 3.3 US gallons.
test('an account of diesel trucks types gallons, also where gas is told in those of diesel', () => {
  open({ ...NO_ACCOUNT, isImperial: true, naturalGas: getFuelAndMileageMultipliers('dge') }, '3.3');
  expect(screen.getByText('gal')).toBeTruthy();
});

// Decimals are cut after the second, not rounded; a second point ends the amount, and a leading
// minus leaves nothing.
test('typing keeps only an amount', () => {
  expect(['12.345', 'abc', '1.2.3', '-5', '5-'].map(keepAmount)).toEqual(['12.34', '', '1.2', '', '5']);
});

const GAS_ACCOUNT = {
  ...NO_ACCOUNT,
  isImperial: true,
  naturalGas: getFuelAndMileageMultipliers('gge', 'cng'),
};

// Plain gallons mean the same in an account that tells its gas in GGE, and an amount in kWh is
// stored as typed.
test.each([
  [10, 'L', NO_ACCOUNT, 10],
  [10, 'gal', NO_ACCOUNT, 37.8541],
  [10, 'gal', { ...NO_ACCOUNT, isImperialGallon: true }, 45.4],
  [10, 'gal', GAS_ACCOUNT, 37.8541],
  [39, 'GGE', GAS_ACCOUNT, 100],
  [10, 'kWh', GAS_ACCOUNT, 10],
  [22.05, 'lb', NO_ACCOUNT, 10],
])('%d %s in the account %j are stored as %d', (amount, unit, account, stored) => {
  expect(toStoredAmount(amount, unit, account)).toBeCloseTo(stored);
});
