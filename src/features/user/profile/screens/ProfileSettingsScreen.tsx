import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useUserInConfig } from '@/core/config/ConfigProvider';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { ProfileSection } from '../components/ProfileSection';
import { ReadOnlyField } from '../components/ReadOnlyField';
import { UserInitialCircle } from '../components/UserInitialCircle';
import { getAccountId } from '../getAccountId';
import { getHomeRegion, getLoginPhone } from '../loginPhone';
import { resetChangePasswordStatus, resetUserState } from '../state/userSettings';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    ProfileSettingsScreen: undefined;
  }
}

export function ProfileSettingsScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const { colors } = useAppTheme();
  const styles = useStyles();
  const user = useUserInConfig();
  const [region] = useState(getHomeRegion);
  // Logged out: the login screen is on its way.
  if (!user) return null;

  const { phone, isVerified, countryCode, country } = getLoginPhone(user, region);
  const phones = user.notify_phones ?? [];

  const editLoginPhone = () => {
    dispatch(resetUserState());
    navigation.navigate('ProfileMobileOtpVerification', {
      mobileNumber: phone,
      country,
      countryCode,
      userId: user.id,
    });
  };
  const editPassword = () => {
    dispatch(resetChangePasswordStatus());
    navigation.navigate('ChangePasswordScreen', {
      username: user.email ?? '',
      accountId: getAccountId(user),
    });
  };
  const editNotificationPhones = () => {
    dispatch(resetUserState());
    navigation.navigate('NotificationPhoneScreen');
  };

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <View style={styles.person}>
        <UserInitialCircle profileSettingPage />
        {user.email && user.firstName ? (
          <>
            <Typography bold startCase size={22} style={styles.name}>
              {`${user.firstName} ${user.lastName ?? ''}`}
            </Typography>
            <Typography size={15} color="muted_text">
              {user.email}
            </Typography>
          </>
        ) : null}
      </View>

      <ProfileSection title="login_phone" label="phone no" onEdit={editLoginPhone}>
        <ReadOnlyField
          value={phone && `${countryCode} ${phone}`}
          placeholder="no_mobile_number_added"
          end={
            isVerified && (
              <View style={styles.verified}>
                <MaterialCommunityIcons name="check-circle" size={18} color={colors.verifiedTick} />
                <Typography translate size={15} color="verifiedTick">
                  Verified
                </Typography>
              </View>
            )
          }
        />
      </ProfileSection>

      <ProfileSection title="password management" label="Current Password" onEdit={editPassword}>
        <ReadOnlyField
          value="**********"
          end={<MaterialCommunityIcons name="eye" size={22} color={colors.disabled} />}
        />
      </ProfileSection>

      {region === 'in' && (
        <ProfileSection title="notification_phone" label="phone no" onEdit={editNotificationPhones}>
          {phones.length > 0 ? (
            phones.map((number, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: nothing keeps a number from being there twice
              <ReadOnlyField key={index} value={`${countryCode} ${number}`} />
            ))
          ) : (
            <Pressable accessibilityRole="button" onPress={editNotificationPhones}>
              <ReadOnlyField
                placeholder="add notification phone"
                end={<MaterialCommunityIcons name="plus" size={22} color={colors.primary} />}
              />
            </Pressable>
          )}
        </ProfileSection>
      )}
    </ScrollView>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  page: { backgroundColor: colors.lighestGrey },
  content: { gap: 16, padding: 16, paddingBottom: 32 },
  person: { alignItems: 'center', gap: 4, marginBottom: 8 },
  name: { marginTop: 12, textAlign: 'center' },
  verified: { flexDirection: 'row', alignItems: 'center', gap: 4 },
}));
