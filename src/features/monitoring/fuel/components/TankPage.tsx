import type { ReactNode } from 'react';
import { ActivityIndicator, ScrollView, View } from 'react-native';
import { messageOf } from '@/core/http/failure';
import { useVehicleBottomSheet } from '@/features/shared/bottomSheet/hooks/useVehicleBottomSheet';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface TankPageProps {
  status: ReactNode;
  loading: boolean | undefined;
  error: unknown;
  reloadData: () => void;
  /** What the period shows, once it is there. */
  children: ReactNode;
  testID: string;
}

/** The frame of the fuel tab and the AdBlue tab. */
export function TankPage({ status, loading, error, reloadData, children, testID }: TankPageProps) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  const Spacer = useVehicleBottomSheet();
  return (
    <ScrollView testID={testID} style={styles.page} keyboardShouldPersistTaps="handled">
      {status}
      {error ? (
        <View style={styles.failure}>
          <EmptyStateInfographic
            type="network"
            title={messageOf(error) ?? 'something went wrong'}
            subtitle="  "
            onTryAgain={() => reloadData()}
          />
        </View>
      ) : loading ? (
        <ActivityIndicator color={colors.link} style={styles.waiting} />
      ) : (
        children
      )}
      <Spacer />
    </ScrollView>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  page: { backgroundColor: colors.paleWhite },
  // Its button stays clear of the vehicle's sheet on a small phone.
  failure: { height: 350 },
  waiting: { minHeight: 300 },
}));
