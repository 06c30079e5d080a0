/*
 * Shows the name, address and phone number of the dealer whose service area is on the map, or of
 * the user's own account where the territory names no dealer. The record passes through
 * `getDealerDetails`, which fills gaps and picks one phone number. Whether the card shows depends
 * on the shared `floatingMapInfo` state, which the pin in `ServiceArea` toggles; this component
 * only reads it.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import type { AppState } from '@/core/store/appState';
import { useOTVTabSelected } from '@/features/data/mapState/hooks/useOTVTabSelected';
import { getDealerDetails } from '@/features/maps/baseMap/dealers';
import { useFloatingMapInfo } from '@/features/maps/baseMap/hooks/useFloatingMapInfo';
import { useTerritory } from '@/features/maps/baseMap/hooks/useTerritory';
import { openUrl } from '@/platform/urls';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { InfoBubble } from '../InfoBubble';

/** The country's code and five digits are no number yet. */
const LONGEST_FRAGMENT = 9;

function useGetDealerDetails() {
  const accountId = useCurrentAccountIdInConfig() ?? 'no_account';
  const own = useSelector(({ accountList }: AppState) => accountList?.hashedAccounts?.[accountId]);
  // A dealer from the territory wins over the own account as a whole: missing fields of the dealer
  // are not filled from the own record.
  return getDealerDetails(useTerritory().dealer, own);
}

/**
 * Text of nine characters or fewer, such as "+91 98220", does nothing when pressed, while "+91
 * 9822012345" with its 14 is dialled. A failure to open the dialler is swallowed, so the press
 * then has no effect.
 */
function dial(number: string): void {
  if (number.length > LONGEST_FRAGMENT) openUrl(`tel:${number.replace(' ', '')}`).catch(() => {});
}

function Line({ icon, label, value }: { icon: 'account' | 'home'; label: string; value: string }) {
  const styles = useStyles();
  return (
    <View style={styles.line}>
      <MaterialCommunityIcons name={icon} size={15} style={styles.icon} />
      <Typography color="muted_text">{label}</Typography>
      <Typography toTitleCase numberOfLines={2} style={styles.value}>
        {value}
      </Typography>
    </View>
  );
}

/** Whose service area this is, while its pin has been pressed. */
export function FloatingMapInfoCard() {
  const styles = useStyles();
  const { displayName, name, address, phoneNumber } = useGetDealerDetails();
  const { floatingMapInfo } = useFloatingMapInfo();
  const { showServiceArea } = useOTVTabSelected();
  // Both must hold: a card has been set and the service area is showing. Leaving the area
  // therefore hides the card without clearing the stored state.
  if (!floatingMapInfo || !showServiceArea) return null;

  return (
    <InfoBubble bottom="60%" testID="dealer-card">
      <Typography semiBold toUpper size={15}>
        {displayName}
      </Typography>
      <Line icon="account" label="Name:" value={name} />
      <Line icon="home" label="Address:" value={address} />
      {phoneNumber ? (
        <TouchableOpacity accessibilityRole="button" style={styles.call} onPress={() => dial(phoneNumber)}>
          <Ionicons name="call" size={15} color="white" />
          <Typography semiBold color="white">
            {phoneNumber}
          </Typography>
        </TouchableOpacity>
      ) : null}
    </InfoBubble>
  );
}

/**
 * `flex: 1` gives the value the rest of its row, so that a long address wraps there to its two
 * lines.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  line: { flexDirection: 'row', gap: 5, marginTop: 2 },
  icon: { marginTop: 1, color: colors.muted_text },
  value: { flex: 1 },
  call: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 36,
    marginTop: 8,
    borderRadius: 8,
    backgroundColor: colors.primary,
  },
}));
