/*
 * Joins a picture, a title, an optional tag line and the "View all" words into one touchable for
 * the heroes that have a row below. A press is tracked here as "view all" and then passed to the
 * caller, which adds its own event and opens the search.
 */
import { View } from 'react-native';
import { useTrack } from '../../analytics/useTrack';
import { SHELF_EVENTS } from '../../analytics/vocabulary';
import type { ShelfRecord } from '../../catalog/ShelfRecord';
import { Touchable } from '../../components/buttons/Touchable';
import { useOneShot } from '../../components/hooks/useOneShot';
import { useIsInset } from '../../components/page/useIsInset';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { formatStatementsForA11y } from '../../text/formatStatementsForA11y';
import { TEXT } from '../../text/TEXT';
import { HeroPicture } from './HeroPicture';

interface HeroHeaderProps {
  shelf: ShelfRecord;
  url: string;
  onPress: () => void;
}

/** The picture and the words above the row of a hero. They all mean "View all", and so are one control. */
export function HeroHeader({ shelf: { name, metadata }, url, onPress }: HeroHeaderProps) {
  const track = useTrack();
  const press = useOneShot(() => {
    track(SHELF_EVENTS.SHELF_VIEW_ALL_CLICKED);
    onPress();
  });
  // The label speaks for the whole control, which is why the visible words are hidden from screen
  // readers.
  return (
    <Touchable
      aria-label={formatStatementsForA11y([name, metadata?.tag_line, 'Press to view all'])}
      onPress={press}
      style={useIsInset() && cls('mh3 br3')}
    >
      <HeroPicture url={url} />
      <HeroImageShelfTitle title={name} subtitle={metadata?.tag_line} />
    </Touchable>
  );
}

/**
 * `!!` turns an empty subtitle into `false`; React Native doesn't accept a bare string outside a
 * `Text`.
 */
const HeroImageShelfTitle = ({ title, subtitle }: { title: string; subtitle?: string }) => (
  <View aria-hidden style={cls('aic gutter-h pt3 pb2')}>
    <Text style={cls('tc f_t1 GREY_9')}>{title}</Text>
    {!!subtitle && <Text style={cls('tc f_b2 GREY_6')}>{subtitle}</Text>}
    <Text style={cls('mt2 f_bt2 TEAL')}>{TEXT.SHELF_VIEW_ALL}</Text>
  </View>
);
