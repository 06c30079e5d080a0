import { type ComponentProps, useEffect, useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { DenseInput } from './fields';

const ROW_HEIGHT = 35;
const MOST_ROWS_UNSCROLLED = 4;
const SCROLLING_HEIGHT = 200;

interface Props<Item> {
  items: readonly Item[];
  onChangeText: (text: string) => void;
  onSelectItem: (item: Item) => void;
  textInputProps: ComponentProps<typeof DenseInput>;
  /** Is handed a function that closes the list. Losing the focus doesn't: a press on a row begins with that. */
  setBlurHandler: (close: () => void) => void;
}

/** A text field with suggestions. They take room of their own: Android scrolls no list that juts out of its parent. */
export function DropdownInput<Item extends { id?: string; label: string }>({
  items,
  onChangeText,
  onSelectItem,
  textInputProps,
  setBlurHandler,
}: Props<Item>) {
  const styles = useStyles();
  const [isOpen, setOpen] = useState(false);
  const open = () => setOpen(true);
  useEffect(() => setBlurHandler(() => setOpen(false)), [setBlurHandler]);

  return (
    // Keeps its touches from the owner, who closes the list on those that it gets.
    <View onStartShouldSetResponder={() => true}>
      <DenseInput
        {...textInputProps}
        onFocus={open}
        onPressIn={open}
        onChangeText={(text) => {
          open();
          onChangeText(text);
        }}
      />
      {isOpen && items.length > 0 && (
        <View style={styles.list}>
          <ScrollView
            nestedScrollEnabled
            keyboardShouldPersistTaps="handled"
            style={{
              height: items.length > MOST_ROWS_UNSCROLLED ? SCROLLING_HEIGHT : items.length * ROW_HEIGHT,
            }}
          >
            {items.map((item) => (
              <Pressable
                key={item.id}
                role="option"
                onPress={() => {
                  onSelectItem(item);
                  setOpen(false);
                }}
                style={styles.row}
              >
                <Typography color="muted_text" numberOfLines={1}>
                  {item.label}
                </Typography>
              </Pressable>
            ))}
          </ScrollView>
        </View>
      )}
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  list: {
    marginTop: 5,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: '#d1d5db',
    backgroundColor: colors.background,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.15)',
  },
  row: { height: ROW_HEIGHT, justifyContent: 'center', paddingHorizontal: 15 },
}));
