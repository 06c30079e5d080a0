import { StyleSheet, View } from 'react-native';
import { SwingAnimation } from '../samples/SwingAnimation';
import { defineStories } from '../story';
import { FullSize } from '../wrappers';

const SwingAnimationWrapper = () => (
  <View style={styles.backdrop}>
    <SwingAnimation />
  </View>
);

export const swingAnimationStories = defineStories({
  title: 'SwingAnimation',
  component: SwingAnimationWrapper,
  argumentSettings: { onPress: { action: 'pressed the button' } },
  Wrapper: FullSize,
  stories: { Basic: {} },
});

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'grey' },
});
