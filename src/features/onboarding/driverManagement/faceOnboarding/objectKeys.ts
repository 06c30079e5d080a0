/** The name of a picture or the video in the object storage; the back end lists its signed addresses by these. */
export type OnboardingObjectKey = `onboarding/${string}`;

type Id = string | null | undefined;

function prefixOf(accountId: Id, driverId: Id): OnboardingObjectKey {
  const driver = driverId || 'no_driver_id';
  return `onboarding/${accountId || 'no_account_id'}/${driver}/${driver}`;
}

/** The pictures are numbered from 1: centre, right, left. */
export const imageKey = (accountId: Id, driverId: Id, number: number): OnboardingObjectKey =>
  `${prefixOf(accountId, driverId)}_img_${number}.jpeg`;

export const videoKey = (accountId: Id, driverId: Id): OnboardingObjectKey =>
  `${prefixOf(accountId, driverId)}_vid_1.mp4`;
