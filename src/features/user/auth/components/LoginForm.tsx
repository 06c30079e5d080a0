import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { View } from 'react-native';
import { useBaseUrlInConfig } from '@/core/config/ConfigProvider';
import { isAmericanUrl, isEuropeanUrl } from '@/core/env/regions';
import { isOrtexBuild } from '@/core/env/variants';
import { LanguageSelector } from '@/features/user/language/LanguageSelector';
import { useTranslation } from '@/i18n';
import { KeyboardScrollView } from '@/platform/keyboard';
import { CheckBox } from '@/ui/controls/CheckBox';
import { Typography } from '@/ui/text/Typography';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useFormScroll } from '../hooks/useFormScroll';
import { type LoginForm as LoginFormRecord, useLoginForm } from '../hooks/useLoginForm';
import { readsAsNumber } from '../loginFormState';
import { BottomMailNumberView } from './BottomMailNumberView';
import { CreditsText } from './CreditsText';
import { ErrorAlert } from './ErrorAlert';
import { ExistingUsers } from './ExistingUsers';
import { Header } from './Header';
import { LoginActionComponent } from './LoginActionComponent';
import { LoginDialogs } from './LoginDialogs';
import { NewUserButton } from './NewUserButton';
import { OtpPassBttnView } from './OtpPassBttnView';
import { PasswordInput } from './PasswordInput';
import { RegionSelector } from './RegionSelector';
import { TermsAndConditionView } from './TermsAndConditionView';
import { UsernameInput } from './UsernameInput';

/** The login form of every build but the second partner's. */
export function LoginForm() {
  const loginForm = useLoginForm();
  const { scrollY, scrollView } = useFormScroll(loginForm);
  const { colors } = useAppTheme();
  const styles = useStyles();

  return (
    <View style={styles.screen}>
      <View style={styles.floor} />
      <KeyboardScrollView {...scrollView} contentContainerStyle={styles.content}>
        <Header scrollY={scrollY} />
        <View style={styles.panel}>
          <View style={styles.title}>
            <Typography translatable capitalize semiBold size={24}>
              sign in
            </Typography>
            <RegionSelector setBaseUrl={loginForm.setBaseUrl} />
          </View>
          <ExistingUsers loginForm={loginForm} />
          <UsernameInput loginForm={loginForm} />
          <PasswordInput loginForm={loginForm} showResetLink={isOrtexBuild} />
          {isOrtexBuild ? null : <OtpCheckBox loginForm={loginForm} />}
          {isOrtexBuild ? null : <TermsAndConditionView />}
          <LoginActionComponent loginForm={loginForm} />
          <ErrorAlert loginForm={loginForm} />
          <NewUserButton loginForm={loginForm} />
          {isOrtexBuild ? <OtpPassBttnView loginForm={loginForm} /> : null}
          <LanguageSelector
            enableWithoutUser
            btnStyle={styles.language}
            showArrow={<MaterialCommunityIcons name="chevron-down" size={20} color={colors.muted_text} />}
          />
          {isOrtexBuild ? <TermsAndConditionView textColor="backdrop" /> : <CreditsText />}
        </View>
        <BottomMailNumberView />
      </KeyboardScrollView>
      <LoginDialogs loginForm={loginForm} />
    </View>
  );
}

/** Offered in India, to those whose phone is known or may be. */
function OtpCheckBox({ loginForm }: { loginForm: LoginFormRecord }) {
  const { t } = useTranslation();
  const baseUrl = useBaseUrlInConfig();
  const { username, selectedUser } = loginForm;
  const hasPhone = selectedUser ? Boolean(selectedUser.phone) : readsAsNumber(username);
  if (!hasPhone || isAmericanUrl(baseUrl) || isEuropeanUrl(baseUrl)) return null;
  return (
    <CheckBox
      title={t('login_with_otp')}
      value={loginForm.toggleOtpCheckBox}
      disabled={loginForm.isLoadingVisible}
      onValueChange={loginForm.setToggleOtpCheckBox}
      style={{ marginLeft: -3 }}
    />
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  screen: {
    flex: 1,
    backgroundColor: isOrtexBuild ? hexToRgbA(colors.darkGrey, 0.03) : colors.main,
  },
  /** Goes on below a short form. */
  floor: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: '50%',
    backgroundColor: colors.background,
  },
  content: { flexGrow: 1 },
  panel: {
    gap: 16,
    padding: 24,
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
    backgroundColor: colors.white,
  },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  language: { minHeight: 40 },
}));
