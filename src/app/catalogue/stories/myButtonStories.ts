import { MyButton } from '../samples/MyButton';
import { defineStories } from '../story';
import { Centred } from '../wrappers';

export const myButtonStories = defineStories({
  title: 'MyButton',
  component: MyButton,
  defaultArguments: { text: 'Hello world' },
  argumentSettings: { onPress: { action: 'pressed the button' } },
  Wrapper: Centred,
  stories: { Basic: {}, AnotherExample: { text: 'Another example' } },
});
