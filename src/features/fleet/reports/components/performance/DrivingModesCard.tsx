import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { Multimodes } from '@/features/maps/tripHistory/components/modes/Multimodes';
import { useCurrentVehicleDRVImage } from '@/features/maps/tripHistory/hooks/useDRVforVehicle';
import { Title } from '@/ui/controls/Title';
import { WidgetContainer } from '@/ui/controls/WidgetContainer';

function DRVHeaderWithLogo() {
  const { DRVTextNomenclature, logoSource } = useCurrentVehicleDRVImage();
  return (
    <View style={styles.header}>
      <Title translate>{DRVTextNomenclature.toLowerCase()}</Title>
      <Image source={logoSource} contentFit="contain" style={styles.logo} />
    </View>
  );
}

export const DrivingModesCard = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <WidgetContainer containerStyle={styles.frame}>
    <DRVHeaderWithLogo />
    <Multimodes fromPerformance hideLogo onTryAgain={onTryAgain} />
  </WidgetContainer>
);

const styles = StyleSheet.create({
  frame: { paddingHorizontal: 0 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 15,
  },
  logo: { width: 100, height: 30 },
});
