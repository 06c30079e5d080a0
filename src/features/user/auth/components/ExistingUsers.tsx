import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type ReactNode, useEffect, useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { IconButton } from 'react-native-paper';
import { useTranslation } from '@/i18n';
import { shielding } from '@/ui/controls/secondTap';
import { TextDivider } from '@/ui/controls/TextDivider';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { type ExistingUser, getExistingUsers, removeUserFromExistingUsers } from '../existingUsers';
import type { LoginForm } from '../hooks/useLoginForm';

/** Those who have signed out on this phone: a tap saves typing the user name. */
export function ExistingUsers({ loginForm }: { loginForm: LoginForm }) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  const [users, setUsers] = useState<ExistingUser[]>([]);

  useEffect(() => {
    getExistingUsers().then(setUsers, () => {});
  }, []);

  const remove = ({ username }: ExistingUser) => {
    removeUserFromExistingUsers(username)
      .then(getExistingUsers)
      .then(setUsers, () => {});
  };

  if (loginForm.selectedUser) {
    return (
      <View style={styles.card}>
        <UserNames user={loginForm.selectedUser} />
      </View>
    );
  }
  if (users.length === 0) return null;
  return (
    <View style={styles.choice}>
      <Typography translate size={15} color="muted_text" style={styles.header}>
        choose a user
      </Typography>
      <View style={styles.list}>
        {users.map((user) => (
          <View key={user.username} style={styles.card}>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={user.name || user.username}
              style={styles.user}
              onPress={() => loginForm.setSelectedUser(user)}
            >
              <UserNames user={user} />
            </TouchableOpacity>
            <IconButton
              icon="close"
              size={18}
              iconColor={colors.muted_text}
              accessibilityLabel={`${t('remove')} ${user.name || user.username}`}
              onPress={shielding(() => remove(user))}
              style={styles.remove}
            />
          </View>
        ))}
      </View>
      <TextDivider text="OR" />
    </View>
  );
}

function UserNames({ user: { name, username } }: { user: ExistingUser }): ReactNode {
  const { colors } = useAppTheme();
  const styles = useStyles();
  return (
    <>
      <MaterialCommunityIcons name="account-circle" size={36} color={colors.primary} />
      <View style={styles.names}>
        <Typography semiBold size={16} numberOfLines={1}>
          {name}
        </Typography>
        <Typography size={13} color="muted_text" numberOfLines={1}>
          {username}
        </Typography>
      </View>
    </>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  /** The divider at its end brings a margin of its own. */
  choice: { marginBottom: -10 },
  header: { marginBottom: 8 },
  list: { gap: 8 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 58,
    paddingLeft: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.border_color,
    backgroundColor: colors.background,
  },
  user: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  names: { flex: 1 },
  remove: { margin: 0, marginRight: 4 },
}));
