import { useRef, useState } from 'react';
import { View } from 'react-native';
import { SearchBar } from '../../catalog/SearchBar';
import { TextButton } from '../../components/buttons/TextButton';
import type { SearchInputHandle } from '../../components/inputs/SearchInput';
import { cls } from '../../components/theme/classes';

interface AddressSearchBarProps {
  value: string;
  onChangeText: (text: string) => void;
}

export function AddressSearchBar(props: AddressSearchBarProps) {
  const input = useRef<SearchInputHandle>(null);
  const [isFocused, setIsFocused] = useState(false);
  return (
    <View style={cls('flx-row aic mt2')}>
      <SearchBar
        {...props}
        ref={input}
        placeholder="Search for address"
        textContentType="streetAddressLine1"
        focusInput={() => input.current?.focus()}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={cls('flx-i')}
      />
      {isFocused && (
        <TextButton
          tabIndex={-1} // it is there only while the field has the focus
          text="Cancel"
          style={cls('ml3')}
          onPress={() => input.current?.blur()}
        />
      )}
    </View>
  );
}
