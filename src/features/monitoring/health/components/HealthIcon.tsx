import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useTranslation } from '@/i18n';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { healthColorsGenerator, healthIcons } from '../severity';

/** Nothing for a status that is no step of the scale. Minor and major look alike, so screen readers get the word. */
export function HealthIcon({ health_status, size = 20 }: { health_status?: number | null; size?: number }) {
  const { t } = useTranslation();
  const theme = useAppTheme();
  if (typeof health_status !== 'number') return null;
  const step = healthColorsGenerator(theme, health_status);
  if (!step) return null;
  return (
    <MaterialCommunityIcons
      role="img"
      aria-hidden={false}
      aria-label={t(step.value)}
      name={healthIcons[health_status]}
      size={size}
      color={step.color}
    />
  );
}
