import { useState } from 'react';
import { callCommandCenterPhone } from '@/features/shared/support/callCommandCenterPhone';
import { useTranslation } from '@/i18n';
import { AlertModal } from '@/ui/controls/AlertModal';

export interface Notice {
  title: string;
  subtitle: string;
}

/** Tells of a failure while there is one, and offers the support's phone. */
export function SupportAlert({ notice, onClose }: { notice: Notice | undefined; onClose: () => void }) {
  const { t } = useTranslation();
  // The texts stay while the dialog fades out.
  const [shown, setShown] = useState(notice);
  if (notice && notice !== shown) setShown(notice);
  if (!shown) return null;
  const buttons = [
    { text: t('call support'), onPress: callCommandCenterPhone },
    { text: 'OK', isPrimary: true },
  ];
  return <AlertModal visible={notice !== undefined} {...shown} buttons={buttons} onClose={onClose} />;
}
