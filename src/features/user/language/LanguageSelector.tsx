/*
 * Shows the current language on a button that opens LanguageList in a sheet from the bottom. The
 * component owns the shown language and the open state, and hands the list their setters. It
 * starts with a default by time zone, then takes over the stored code once it has been read. It
 * never writes to storage itself; the list does that before it reports a choice. Builds with a
 * single language draw nothing.
 */
import { Image } from 'expo-image';
import { memo, type ReactElement, useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useUserInConfig } from '@/core/config/ConfigProvider';
import { isBrismarInstaller, isOrtexBuild, isZeltBuild } from '@/core/env/variants';
import { appStorage } from '@/core/storage/appStorage';
import { STORAGE_KEYS } from '@/core/storage/storageKeys';
import { CustomModal } from '@/ui/controls/CustomModal';
import { hasSameContent } from '@/ui/text/hasSameContent';
import { Typography } from '@/ui/text/Typography';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { LanguageList } from './LanguageList';
import { getDefaultLanguage, LANGUAGES_LIST } from './languagesList';

/**
 * Fixed for a build, so the button is either there for the whole run or not at all.
 */
const hasOneLanguage = isOrtexBuild || isBrismarInstaller || isZeltBuild;

interface LanguageSelectorProps {
  /** Lets everybody choose, not only a user whose access allows it. */
  enableWithoutUser?: boolean;
  /**
   * Goes to the outer container, after its own styles, so it can override them.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Goes to the row inside the button that holds flag, name and arrow.
   */
  btnStyle?: StyleProp<ViewStyle>;
  /** Drawn after the language's name. */
  showArrow?: ReactElement;
}

/** The button with the language's flag and name; it opens the list of languages. */
export const LanguageSelector = memo(function LanguageSelector({
  enableWithoutUser = false,
  style,
  btnStyle,
  showArrow,
}: LanguageSelectorProps) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  // Only an explicit true counts. Without a user, or without an access_config, the result is false
  // and the button is dimmed and disabled unless enableWithoutUser is set.
  const mayChoose = useUserInConfig()?.access_config?.languageSelection === true;
  const isEnabled = enableWithoutUser || mayChoose;
  // The function is passed, not called, so React asks for the default on the first render only.
  const [currentLanguage, setCurrentLanguage] = useState(getDefaultLanguage);
  const [isListOpen, setListOpen] = useState(false);
  const hideList = () => setListOpen(false);

  useEffect(() => {
    appStorage
      .getItem(STORAGE_KEYS.LANGUAGE)
      .then((stored) => {
        // Null, when nothing has been stored, and a code that isn't offered, such as hi, match no
        // row. The default then stays on the button and the stored code is left alone.
        const language = LANGUAGES_LIST.find(({ code }) => code === stored);
        if (language) setCurrentLanguage(language);
      })
      .catch(() => {});
  }, []);

  // Stands below the hooks because React needs them called in the same order on every render.
  if (hasOneLanguage) return null;

  return (
    <View style={[styles.container, !isEnabled && styles.disabled, style]}>
      <TouchableRipple
        accessibilityRole="button"
        disabled={!isEnabled}
        rippleColor={hexToRgbA(colors.primary, 0.15)}
        style={styles.touchable}
        onPress={() => setListOpen(true)}
      >
        <View style={[styles.row, btnStyle]}>
          <Image source={currentLanguage.imageSrc} style={styles.flag} />
          <Typography size={17} numberOfLines={1} adjustsFontSizeToFit style={styles.name}>
            {currentLanguage.name}
          </Typography>
          {showArrow}
        </View>
      </TouchableRipple>
      <CustomModal
        isVisible={isListOpen}
        animation="slide"
        onBackdropPress={hideList}
        onBackButtonPress={hideList}
      >
        <SafeAreaView edges={['bottom']} style={styles.list}>
          <LanguageList
            currentLanguage={currentLanguage}
            setLanguage={setCurrentLanguage}
            hideModal={hideList}
          />
        </SafeAreaView>
      </CustomModal>
    </View>
  );
}, hasSameContent);

/**
 * The container sets no height, while the button and its row fill 100% of it, so the height is the
 * caller's to give through style. The name may shrink, which together with adjustsFontSizeToFit
 * keeps a long one on a single line.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  container: { flexShrink: 1, backgroundColor: colors.background, alignItems: 'center' },
  disabled: { opacity: 0.5 },
  touchable: { height: '100%', maxWidth: '100%' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, height: '100%', paddingHorizontal: 10 },
  flag: { width: 26, height: 18 },
  name: { flexShrink: 1 },
  list: { backgroundColor: colors.background, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
}));
