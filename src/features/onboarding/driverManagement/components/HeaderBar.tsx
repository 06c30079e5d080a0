/*
 * Builds the flat app bar used by the screens and by DriverManagementHeader, with its back arrow
 * and icon buttons. HeaderBar turns its props into the start and end slots of FlatBar, and
 * IconAction gives each icon its spoken label.
 */
import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { resetTo } from '@/core/navigation/navigation';
import { FreshChatButton } from '@/features/shared/support/components/FreshChatButton';
import { useTranslation } from '@/i18n';
import { AppBar } from '@/ui/controls/AppBar';
import { BarButton } from '@/ui/controls/BarButton';

type Icon = 'arrow-left' | 'close' | 'pencil-outline';

interface Props {
  /** A translation key. */
  title: string;
  /** Without them the bar has a back arrow. */
  leftIcon?: Icon;
  /**
   * Works only together with leftIcon: if either is missing, the back arrow takes the place.
   */
  onLeftIconPress?: () => void;
  rightIcon?: Icon;
  /**
   * An icon without a handler isn't drawn, nor is a handler without an icon.
   */
  onRightIconPress?: () => void;
  showFreshChat?: boolean;
}

/** What screen readers call the icons. */
const LABELS: Record<Icon, string> = { 'arrow-left': 'back', close: 'close', 'pencil-outline': 'edit' };

function IconAction({ icon, onPress }: { icon: Icon; onPress: () => void }) {
  const { t } = useTranslation();
  return <BarButton icon={icon} label={t(LABELS[icon])} onPress={onPress} />;
}

export function BackArrow() {
  const navigation = useNavigation();
  // A screen with nothing beneath it can't go back, so the press leads to 'SplashScreen' instead.
  const leave = () => (navigation.canGoBack() ? navigation.goBack() : resetTo('SplashScreen'));
  return <IconAction icon="arrow-left" onPress={leave} />;
}

/**
 * The style stands after the spread, so one passed in by a caller is overridden.
 */
export const FlatBar = (bar: ComponentProps<typeof AppBar>) => <AppBar {...bar} style={styles.bar} />;

/** The bar of the screens that draw their own. */
export function HeaderBar({
  title,
  leftIcon,
  onLeftIconPress,
  rightIcon,
  onRightIconPress,
  showFreshChat,
}: Props) {
  const { t } = useTranslation();
  return (
    <FlatBar
      title={t(title)}
      start={
        leftIcon && onLeftIconPress ? <IconAction icon={leftIcon} onPress={onLeftIconPress} /> : <BackArrow />
      }
      end={
        <>
          {showFreshChat && <FreshChatButton />}
          {rightIcon && onRightIconPress && <IconAction icon={rightIcon} onPress={onRightIconPress} />}
        </>
      }
    />
  );
}

const styles = StyleSheet.create({ bar: { minHeight: 50, borderBottomWidth: 0 } });
