import { getAppReleaseVersion } from '@/core/env/release';
import type { UserRecord } from '@/core/records/user';
import { setCrashTags, setCrashUser } from '@/platform/crashReporting';

/** Crash reports from here on name the person who is signed in. */
export function identifySentryUser(user: UserRecord | null | undefined): void {
  if (!user) return;
  const { id, email, username } = user;
  setCrashUser({ id, email, username });
  setCrashTags({ username: username ?? '', release: getAppReleaseVersion(), project: 'marsolv-app' });
}
