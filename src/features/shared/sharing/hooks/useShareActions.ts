/*
 * Provides the actions of the share dialog, all run through one `open`. Link and text go straight
 * to `share`; the picture first waits, has the maps hold still, and captures the view.
 */
import { type RefObject, useEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { share } from '@/platform/sharing';
import { captureView } from '@/platform/viewCapture';
import { usePhoneDialog } from '@/ui/controls/usePhoneDialog';
import type { ShareTexts } from '../shareTexts';
import type { MapRef } from './useMapInScreenshot';

const PAUSE_BEFORE_CAPTURE = 300;

interface Picture {
  view: RefObject<ViewInstance | null>;
  maps: ReadonlySet<MapRef>;
  fileName?: string;
  height?: number;
}

async function shareScreenshot({ title, shareText }: ShareTexts, { view, maps, fileName, height }: Picture) {
  const content = view.current;
  if (!content) return;
  // Every map must be holding before the capture begins. A map that is gone yields `undefined`,
  // which the release skips.
  const releases = await Promise.all(Array.from(maps, (map) => map.current?.holdPicture()));
  // The maps are let go when the capture ends, failed or not, and before the sheet opens.
  const file = await captureView(content, {
    fileName: fileName || `marsolv-alert-details-${Date.now()}`,
    height,
  }).finally(() => {
    for (const release of releases) release?.();
  });
  // Without a title `shareText` would begin with blank lines, so the message stays empty.
  await share({ file, title, subject: shareText, message: title ? shareText : '' });
}

/** The three ways to share. While one of them is under way all do nothing, and a failure says nothing. */
export function useShareActions(texts: ShareTexts, picture: Picture) {
  const { open } = usePhoneDialog();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Leaving within the pause cancels the capture.
  useEffect(() => () => clearTimeout(timer.current), []);

  // The failure is caught inside, so `open` gets a promise that doesn't reject.
  const alone = (action: () => Promise<void>) => open(() => action().catch(() => {}));

  return {
    shareLink: () => alone(() => share({ title: '', message: texts.link })),
    shareInfo: () => alone(() => share({ title: texts.title, message: texts.shareText })),
    shareScreenshot() {
      // A second press within the 300 ms starts the pause again, so both give one picture.
      clearTimeout(timer.current);
      timer.current = setTimeout(() => alone(() => shareScreenshot(texts, picture)), PAUSE_BEFORE_CAPTURE);
    },
  };
}
