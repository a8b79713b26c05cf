import { type RefObject, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { TextButton } from '../../components/buttons/TextButton';
import { animateNextLayout } from '../../components/layout/animateNextLayout';
import { Image } from '../../components/pictures/Image';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { COLORS } from '../../components/theme/colors';
import attribution from '../../images/place-service.png';
import { TEXT } from '../../text/TEXT';
import type { NewAddress } from '../CustomerAddress';
import { FADE } from './FADE';
import { autocompleteAddress } from './placeService';
import { SuggestedAddress } from './SuggestedAddress';

const LEAST_LENGTH = 5;
const TYPING_PAUSE = 500;
const SETTLING = 300;

interface SuggestedAddressesProps {
  searchAddress: string;
  /** Without an address the customer types it in full. */
  onReviewAddress: (address?: NewAddress) => void;
}

export function SuggestedAddresses({ searchAddress, onReviewAddress }: SuggestedAddressesProps) {
  const rows = useRef<View>(null);
  const { suggestions, isSearching } = useSuggestions(searchAddress, rows);
  const hasSettled = useHasSettled(suggestions);
  const isShown = searchAddress.length >= LEAST_LENGTH && suggestions.length > 0;
  return (
    <>
      <View ref={rows} pointerEvents={hasSettled ? 'auto' : 'none'} style={cls('mt2')}>
        {isShown &&
          suggestions.map((suggestion, index) => (
            <SuggestedAddress key={index} {...{ suggestion, onReviewAddress }} />
          ))}
        {isShown && <Image source={attribution} style={[cls('rm-contain mt2'), ATTRIBUTION]} />}
      </View>
      {searchAddress !== '' && (
        <View style={cls('flx-row flx-wrap aic mt2')}>
          <SearchStatus isSearching={isSearching} />
          <TextButton
            text={TEXT.ADDRESS_SEARCH_MANUAL}
            style={{ minHeight: 44 }}
            onPress={() => onReviewAddress()}
          />
        </View>
      )}
    </>
  );
}
const ATTRIBUTION = { width: 185, height: 20 };

/** The question keeps its room while the search runs, so that the button beside it stands still. */
const SearchStatus = ({ isSearching }: { isSearching: boolean }) => (
  <View aria-live="polite" style={cls('mr2')}>
    <Text aria-hidden={isSearching} style={[cls('f_b2 GREY_6'), isSearching && cls('o-0')]}>
      {TEXT.ADDRESS_SEARCH_MESSAGE}
    </Text>
    {isSearching && (
      <View style={cls('absolute-fill flx-row aic')}>
        <ActivityIndicator aria-hidden color={COLORS.TEAL} />
        <Text style={cls('ml2 f_b2 GREY_6')}>{TEXT.ADDRESS_SEARCH_IN_PROGRESS}</Text>
      </View>
    )}
  </View>
);

/** What the place service knows for a text, once nobody types. Until the next answer the last one stands. */
function useSuggestions(text: string, rows: RefObject<View | null>) {
  const [suggestions, setSuggestions] = useState<NewAddress[]>([]);
  const [answeredText, setAnsweredText] = useState('');
  useEffect(() => {
    if (text.length < LEAST_LENGTH) return;
    let isCurrent = true;
    const lookUp = async () => {
      const found = await autocompleteAddress(text).catch(() => undefined);
      if (!isCurrent) return;
      setAnsweredText(text);
      if (!found) return;
      animateNextLayout(rows.current, FADE);
      setSuggestions(found);
    };
    const timer = setTimeout(() => void lookUp(), TYPING_PAUSE);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [text, rows]);
  return { suggestions, isSearching: text.length >= LEAST_LENGTH && text !== answeredText };
}

/** False for a moment after a change: a press that was meant for what lay there before does not count. */
function useHasSettled(shown: unknown) {
  const [settled, setSettled] = useState(shown);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(shown), SETTLING);
    return () => clearTimeout(timer);
  }, [shown]);
  return settled === shown;
}
