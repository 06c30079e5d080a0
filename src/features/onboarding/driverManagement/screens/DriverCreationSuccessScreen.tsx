import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { popTo } from '@/core/navigation/navigation';
import { useIsVideoTelematicsEnabled } from '@/core/store/selectors';
import { useTranslation } from '@/i18n';
import { ActionButton } from '@/ui/controls/ActionButton';
import { Button } from '@/ui/controls/Button';
import { StatusAnimation } from '@/ui/media/StatusAnimation';
import { Typography } from '@/ui/text/Typography';

export function DriverCreationSuccessScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { isVideoTelematicsEnabled } = useIsVideoTelematicsEnabled();

  return (
    <>
      <View style={styles.message}>
        <Typography translatable startCase semiBold size={20} accessibilityRole="header" style={styles.text}>
          driver added successfully
        </Typography>
        <StatusAnimation status="success" size={140} />
        {isVideoTelematicsEnabled && (
          <Typography translate size={15} color="muted_text" style={styles.text}>
            you can continue face recognition onboarding now or set it up later
          </Typography>
        )}
      </View>
      <View style={styles.actions}>
        {isVideoTelematicsEnabled ? (
          <>
            <ActionButton
              label={t('continue')}
              onPress={() => navigation.navigate('FaceCaptureGuidelinesScreen')}
            />
            <Button
              mode="outlined"
              uppercase={false}
              onPress={() => popTo('OnboardingDriversDashboard')}
              style={styles.later}
              contentStyle={styles.laterContent}
            >
              <Typography translate semiBold size={17} color="primary">
                setup_later
              </Typography>
            </Button>
          </>
        ) : (
          <ActionButton label={t('done')} onPress={() => popTo('DriverSelectionScreen')} />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
  text: { textAlign: 'center' },
  actions: { gap: 12, padding: 16 },
  later: { borderRadius: 10 },
  laterContent: { height: 50 },
});
