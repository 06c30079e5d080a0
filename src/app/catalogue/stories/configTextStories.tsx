import { ConfigText } from '@/ui/text/ConfigText';
import { defineStories } from '../story';
import { Centred } from '../wrappers';

const ConfigTextStory = () => <ConfigText.Distance>{1000}</ConfigText.Distance>;

export const configTextStories = defineStories({
  title: 'ConfigText',
  component: ConfigTextStory,
  defaultArguments: { text: 'Hello world' },
  argumentSettings: { onPress: { action: 'pressed the button' } },
  Wrapper: Centred,
  stories: { Basic: {} },
});
