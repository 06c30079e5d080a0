/*
 * Puts a back button beside a text field whose text lives in this component's state. Typing goes
 * through `type`, which updates that state and then tells the parent. The handle on `ref` writes
 * to the state alone, so a parent that uses it has to bring its own results up to date.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n';
import { BarButton } from '@/ui/controls/BarButton';
import { SearchField } from '@/ui/controls/SearchField';
import { usePickerStyles } from './usePickerStyles';

/** Changes the text without telling `onChangeText`. */
interface SearchBarHandle {
  clearInput(): void;
  setTextInput(text: string): void;
}

interface Props {
  placeholder: string;
  onChangeText: (text: string) => void;
  onPressBack: () => void;
  ref?: Ref<SearchBarHandle>;
}

/** The top of a page for searching: a way back, and a field that keeps its own text. */
export function SearchBar({ placeholder, onChangeText, onPressBack, ref }: Props) {
  const { t } = useTranslation();
  const styles = usePickerStyles();
  const [text, setText] = useState('');
  // The empty dependency list holds because a state setter keeps its identity, so the handle is
  // made just once.
  useImperativeHandle(ref, () => ({ clearInput: () => setText(''), setTextInput: setText }), []);

  const type = (typed: string) => {
    setText(typed);
    onChangeText(typed);
  };

  return (
    <View style={styles.bar}>
      <BarButton icon="arrow-left" label={t('back')} onPress={onPressBack} />
      <SearchField
        value={text}
        onChangeText={type}
        placeholder={placeholder}
        maxLength={50}
        style={styles.fill}
      />
    </View>
  );
}
