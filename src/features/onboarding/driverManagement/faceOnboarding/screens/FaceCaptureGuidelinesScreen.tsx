import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { showNativeAlert } from '@/platform/alert';
import { openAppSettings } from '@/platform/permissions';
import { MenuItem } from '@/ui/controls/MenuItem';
import { Popover } from '@/ui/controls/Popover';
import { DING_SOUND_URL, SoundManager } from '@/ui/media/SoundManager';
import { Typography } from '@/ui/text/Typography';
import { withOneCapital } from '@/ui/text/textCase';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { BottomButton } from '../components/BottomButton';
import { GUIDELINES, type GuidelinesLanguage } from '../guidelines';
import { useCameraPermission } from '../hooks/useCameraPermission';
import { ARROW_GIF_URL } from '../poses';

const LANGUAGES: readonly GuidelinesLanguage[] = ['english', 'hindi'];

const loadSound = () => SoundManager.getInstance().initializeSound(DING_SOUND_URL);

const askForSettings = () =>
  showNativeAlert('Camera Permission Required', 'Please enable camera permission to proceed', [
    { text: 'Settings', onPress: () => void openAppSettings().catch(() => {}) },
    { text: 'Cancel', style: 'cancel' },
  ]);

export function FaceCaptureGuidelinesScreen() {
  const navigation = useNavigation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  const [language, setLanguage] = useState<GuidelinesLanguage>('english');
  const { cameraPermission, requestCameraPermission, recheckCameraPermission } = useCameraPermission();
  const { heading, items } = GUIDELINES[language];

  useFocusEffect(loadSound);
  useEffect(() => void Image.prefetch(ARROW_GIF_URL).catch(() => {}), []);

  const openCapture = () => navigation.navigate('DriverFaceOrientationScreen');
  const start = async () => {
    if (cameraPermission === 'granted') openCapture();
    else if (cameraPermission !== 'blocked') await requestCameraPermission(openCapture);
    else if (!(await recheckCameraPermission(openCapture))) askForSettings();
  };

  const anchor = (
    <View style={styles.anchor}>
      <MaterialCommunityIcons name="web" size={20} color={colors.primary} />
      <Typography semiBold capitalize size={16} color="primary">
        {language}
      </Typography>
      <MaterialCommunityIcons name="chevron-down" size={20} color={colors.muted_text} />
    </View>
  );

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.titleRow}>
          <Typography semiBold size={20}>
            Camera Guidelines
          </Typography>
          <Popover anchor={anchor} label={`Language: ${withOneCapital(language)}`} color={colors.white}>
            {(close) =>
              LANGUAGES.map((offered) => (
                <MenuItem
                  key={offered}
                  title={withOneCapital(offered)}
                  translate={false}
                  focused={offered === language}
                  onPress={() => {
                    setLanguage(offered);
                    close();
                  }}
                />
              ))
            }
          </Popover>
        </View>
        <View style={styles.card}>
          <Typography semiBold size={17}>
            {heading}
          </Typography>
          {items.map((item, index) => (
            <Typography key={item} size={16}>{`${index + 1}. ${item}`}</Typography>
          ))}
        </View>
      </ScrollView>
      <BottomButton capitalize label="start face onboarding" onPress={start} />
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.white },
  content: { gap: 16, padding: 16 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  anchor: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  card: { gap: 12, padding: 16, borderRadius: 10, backgroundColor: colors.lightBackground },
}));
