import { ScrollView, type ScrollViewProps, View } from 'react-native';

type Props = Pick<ScrollViewProps, 'scrollEnabled' | 'style' | 'contentContainerStyle' | 'children'>;

/** A scroll view that is switched off would still be one, and two of them inside each other fight for the drag. */
export function ScrollViewOrView({ scrollEnabled, contentContainerStyle, ...view }: Props) {
  return scrollEnabled ? (
    <ScrollView contentContainerStyle={contentContainerStyle} {...view} />
  ) : (
    <View {...view} />
  );
}
