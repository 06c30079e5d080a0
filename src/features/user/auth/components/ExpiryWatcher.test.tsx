import { act, render } from '@testing-library/react-native';
import { ConfigProvider } from '@/core/config/ConfigProvider';
import { setConfig } from '@/core/config/configStore';
import { appStorage } from '@/core/storage/appStorage';
import { getExistingUsers } from '../existingUsers';
import { forgetExpiredSession } from '../forgetPerson';
import { ExpiryWatcher } from './ExpiryWatcher';

test('whose session expires while the app is closed is remembered with the phone that they had last', async () => {
  setConfig({ storage: appStorage });
  const { unmount } = render(
    <ConfigProvider>
      <ExpiryWatcher />
    </ConfigProvider>,
  );
  for (const phone of ['9822012345', '9822099999'])
    await act(async () => setConfig({ user: { id: '1', username: 'meera', phone_obj: { phone } } }));
  unmount();
  setConfig({ user: null });

  await forgetExpiredSession(undefined);
  expect(await getExistingUsers()).toEqual([{ username: 'meera', name: '', phone: '9822099999' }]);
});
