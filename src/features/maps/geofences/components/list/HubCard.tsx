/*
 * Shows one geofence of the list as a card with its name, radius, tag type, shape icon and the
 * buttons to edit or delete it. A tap on the card or on its name opens the details screen, and the
 * two buttons get the same record.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { navigate } from '@/core/navigation/navigation';
import type { GeofenceRecord } from '@/features/data/geofenceList/types';
import { useTranslation } from '@/i18n';
import { toLowerCase } from '@/i18n/letterCase';
import { hasSameContent } from '@/ui/text/hasSameContent';
import { Typography } from '@/ui/text/Typography';
import { ShapeIcon } from '../ShapeIcon';
import { TagTypeChip } from '../TagTypeChip';
import { DeleteGeofenceButton, EditGeofenceButton } from './cardButtons';
import { useCardStyles } from './useCardStyles';

/**
 * Props are compared by hasSameContent instead of memo's own check, which would redraw the card
 * for each new record object.
 */
export const HubCard = memo(function HubCard({ hub }: { hub: GeofenceRecord }) {
  const { t } = useTranslation();
  const styles = useCardStyles();
  // An empty tag is shown as two dashes. A radius that is missing or 0 leaves its line out; others
  // are rounded to one decimal, so 152.37 becomes 1523.7, then 1524, and is shown as 152.4.
  const { tag, radius, fence_tag_type } = hub;
  // Shared by the card and its name, so both lead to the same place. The whole record travels as
  // the route parameter.
  const openDetails = () => navigate('GeofenceDetailsScreen', { geofence: hub });
  return (
    <View style={styles.card} testID="hub-card">
      {/* Not one stop for screen readers, which would lose the buttons in it: for these its name opens the details. */}
      <TouchableRipple accessible={false} onPress={openDetails}>
        <View style={styles.content}>
          <View style={styles.facts}>
            <Typography accessibilityRole="button" semiBold size={18} onPress={openDetails}>
              {tag || '--'}
            </Typography>
            {radius ? (
              <Typography color="backdrop">
                {`${toLowerCase(t('Radius'))} `}
                <Typography
                  semiBold
                  color="text"
                >{`${Math.round(radius * 10) / 10} ${t('meters')}`}</Typography>
              </Typography>
            ) : null}
            <TagTypeChip type={fence_tag_type} />
            <View style={styles.buttons}>
              <EditGeofenceButton geofence={hub} />
              <DeleteGeofenceButton geofence={hub} />
            </View>
          </View>
          <ShapeIcon radius={radius} />
        </View>
      </TouchableRipple>
    </View>
  );
}, hasSameContent);
