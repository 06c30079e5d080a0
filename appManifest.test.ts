import { getAppManifest } from './appManifest';

test("the password of all cameras gets into the installer's build alone", () => {
  process.env.CAMERA_HOTSPOT_PASSWORD = '87654321';
  const buildsWithPassword = ['', 'brismar'].filter((variant) => {
    process.env.INSTALLER_VARIANT = variant;
    return JSON.stringify(getAppManifest()).includes('87654321');
  });
  expect(buildsWithPassword).toEqual(['brismar']);
});
