import { act, renderHook } from '@testing-library/react-native';
import { getUnverifiedDriverArtifactUrl } from '@/features/data/drivers/api/artefacts';
import { useUnverifiedDriverImages } from './useUnverifiedDriverImages';

jest.mock('@/features/data/drivers/api/artefacts');

const show = async (images: string[]) => {
  const { result } = renderHook(() => useUnverifiedDriverImages({ id: 'd', images }));
  await act(async () => {});
  return result;
};

test('a picture whose address or file failed is asked for again, and one that was never taken is not', async () => {
  jest
    .mocked(getUnverifiedDriverArtifactUrl)
    .mockRejectedValueOnce(new Error('down'))
    .mockResolvedValue('https://files.example/face.jpg');
  expect((await show([])).current.onTryAgain).toBeUndefined();
  const result = await show(['bucket|face.jpg']);
  const shown = { outputUrls: ['https://files.example/face.jpg'], onTryAgain: undefined };
  await act(async () => result.current.onTryAgain?.());
  expect(result.current).toMatchObject(shown);
  act(() => result.current.onError());
  expect(result.current.outputUrls).toEqual([]);
  await act(async () => result.current.onTryAgain?.());
  expect(result.current).toMatchObject(shown);
});
