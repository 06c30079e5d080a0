import { useEffect } from 'react';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useKeepAwake } from '@/platform/keepAwake';
import { FaceDeflectionHelper } from '../components/FaceDeflectionHelper';
import { FaceDetector } from '../components/FaceDetector';
import { useDriverAccountId } from '../hooks/useDriverAccountId';
import { uploadManager } from '../uploadManager';

export function DriverFaceOrientationScreen() {
  const driverId = useStateAtPath('visionDriver.currentDriver');
  const { driverAccountId } = useDriverAccountId();
  useKeepAwake();

  useEffect(() => {
    if (driverId) void uploadManager.initialize(driverId, driverAccountId || 'no_account_id');
  }, [driverId, driverAccountId]);

  // Poses that were stored for one driver don't count for another.
  return (
    <FaceDeflectionHelper key={`${driverAccountId}/${driverId}`}>
      <FaceDetector driverId={driverId} />
    </FaceDeflectionHelper>
  );
}
