/*
 * Lays the login form out as a translucent card over a remote picture. A single useLoginForm call
 * supplies the state, and the same object goes to each part of the card that needs it and to the
 * dialogs, so a change in one field is seen by the others. The card scrolls within a limited
 * height, and a tap on the area around it closes the keyboard.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { Keyboard, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ASSETS_URL } from '@/core/env/constants';
import { KeyboardScrollView } from '@/platform/keyboard';
import { useFormScroll } from '../hooks/useFormScroll';
import { useLoginForm } from '../hooks/useLoginForm';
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
import { TermsAndConditionView } from './TermsAndConditionView';
import { UsernameInput } from './UsernameInput';

const ZELT_LOGIN_BACKGROUND_URL = `${ASSETS_URL}zelt/zelt-bg-resize.png`;

/** The second partner's login form: a card over a picture. */
export function ZeltLoginForm() {
  // Call this once here and pass the result down; a second call in a child would bring its own
  // hook state.
  const loginForm = useLoginForm();
  // Joins two parts: the scroll view gets its props from here, and the header follows the same
  // scrollY.
  const { scrollY, scrollView } = useFormScroll(loginForm);
  // Sizes follow the window. At 400 by 800 the picture is 840 by 880, placed at -440 and -80, so
  // its right and bottom edges meet the screen's and the rest is cut off. The card's frame is then
  // 360 wide and at most 680 high.
  const { width, height } = useWindowDimensions();
  // Puts a plain colour behind the card while the picture loads. It goes on failure too, since
  // onLoadEnd also fires then.
  const [isLoading, setLoading] = useState(false);

  return (
    <View style={[styles.screen, isLoading && styles.loading]}>
      <Image
        source={ZELT_LOGIN_BACKGROUND_URL}
        contentFit="cover"
        onLoadStart={() => setLoading(true)}
        onLoadEnd={() => setLoading(false)}
        // The right-hand part of the picture fills the screen.
        style={[
          styles.picture,
          { width: width * 2.1, height: height * 1.1, left: -width * 1.1, top: -height * 0.1 },
        ]}
      />
      <Pressable accessible={false} focusable={false} style={styles.area} onPress={Keyboard.dismiss}>
        <View style={[styles.frame, { width: width * 0.9, maxHeight: height * 0.85 }]}>
          <KeyboardScrollView {...scrollView}>
            <View style={styles.card}>
              <Header scrollY={scrollY} />
              <ExistingUsers loginForm={loginForm} />
              <UsernameInput loginForm={loginForm} />
              <PasswordInput loginForm={loginForm} showResetLink />
              <LoginActionComponent loginForm={loginForm} />
              <ErrorAlert loginForm={loginForm} />
              <NewUserButton loginForm={loginForm} />
              <OtpPassBttnView loginForm={loginForm} />
              <TermsAndConditionView alignCenter textColor="text" />
              <CreditsText />
              <BottomMailNumberView />
            </View>
          </KeyboardScrollView>
        </View>
      </Pressable>
      <LoginDialogs loginForm={loginForm} />
    </View>
  );
}

/**
 * The frame repeats the card's radius of 30 and clips, so a card taller than the frame still shows
 * round corners while it scrolls.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  loading: { backgroundColor: '#bdc7e0' },
  picture: { position: 'absolute' },
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  frame: { borderRadius: 30, overflow: 'hidden' },
  card: {
    gap: 14,
    padding: 20,
    borderRadius: 30,
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
    boxShadow: '0 8px 32px rgba(0, 0, 0, 0.15)',
  },
});
