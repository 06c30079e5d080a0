import Animated from 'react-native-reanimated';

/** Apart from the list that offers it: the library is large, and no list of the first screen needs it. */
export const AnimatedFlatList = Animated.FlatList;
