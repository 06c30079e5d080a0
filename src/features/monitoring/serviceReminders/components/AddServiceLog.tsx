import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { navigate } from '@/core/navigation/navigation';
import type { ServiceReminder } from '@/core/records/serviceReminder';
import { useTranslation } from '@/i18n';
import { MenuItem } from '@/ui/controls/MenuItem';
import { Popover } from '@/ui/controls/Popover';
import { startCase } from '@/ui/text/textCase';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** A card's menu. */
export function AddServiceLog({ data }: { data: ServiceReminder }) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();

  function openForm(closeMenu: () => void) {
    closeMenu();
    navigate('AddServiceLogScreen', { data });
  }

  return (
    <Popover
      label={t('Reminder options')}
      color={colors.background}
      anchor={<MaterialCommunityIcons name="dots-vertical" size={24} color={colors.primary} />}
    >
      {(close) => (
        <MenuItem
          icon="file-plus-outline"
          title={startCase(t('add service log'))}
          translate={false}
          onPress={() => openForm(close)}
        />
      )}
    </Popover>
  );
}
