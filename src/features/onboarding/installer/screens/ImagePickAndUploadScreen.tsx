import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useDisableBackAction } from '@/core/navigation/useBackButtonHandler';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { releaseNetwork } from '@/platform/wifi';
import { STOP_COMMAND } from '../cameraLink/constants';
import { tcpClient } from '../cameraLink/tcpClient';
import { ImagePickerAndUploader } from '../components/photos/ImagePickerAndUploader';
import { useStackNavigation } from '../hooks/useStackNavigation';
import { setSerialNo } from '../state/visionInstaller';

/** Ends the camera's deployment mode, and is left only by uploading photos of the installation. */
export function ImagePickAndUploadScreen() {
  useDisableBackAction();
  const dispatch = useDispatch();
  const navigation = useStackNavigation();
  const vehicle = useStateAtPath('visionInstaller.currentVehicle');

  useEffect(() => {
    tcpClient.send(STOP_COMMAND);
    dispatch(setSerialNo(''));
    // The upload needs the internet.
    releaseNetwork().catch(() => {});
  }, [dispatch]);

  return (
    <ImagePickerAndUploader
      deviceType="camera"
      s3UploadPath={`field-installations/${vehicle?.id}/images`}
      onSuccess={() => navigation.reset({ index: 0, routes: [{ name: 'CameraDeploymentSuccessScreen' }] })}
    />
  );
}
