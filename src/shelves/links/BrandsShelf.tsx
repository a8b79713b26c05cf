/*
 * Draws brand logos in a row that scrolls sideways, on a band coloured by the shelf's metadata.
 * The list hands each tile its item and index. A press on a tile opens the search with the brand's
 * id as the category, then reports the press with that same index. The metadata also decides
 * whether names stand under the logos; the spoken label has the name either way.
 */
import { View } from 'react-native';
import { openSearchToPromo } from '../../catalog/openSearch';
import { Touchable } from '../../components/buttons/Touchable';
import { useOneShot } from '../../components/hooks/useOneShot';
import { SidewaysList } from '../../components/lists/SidewaysList';
import { useIsInset } from '../../components/page/useIsInset';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { COLORS } from '../../components/theme/colors';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { keyOfLink, LINK_SIZE, type ShelfLink } from '../parts/ShelfLink';
import { ShelfPicture } from '../parts/ShelfPicture';
import { ShelfTitle } from '../parts/ShelfTitle';
import { useTrackLinkPress } from '../parts/useTrackLinkPress';
import type { RendererProps } from '../RendererProps';
import { CARD_ROW, CENTRED_ROW } from '../SHELF_ROWS';

/**
 * 150 where LINK_SIZE is 100, and 127.5 where it is 85.
 */
const LOGO_SIZE = 1.5 * LINK_SIZE;
const MOST_CENTRED = 4;

/** Logos on a coloured band. Each opens the products of its brand. */
export function BrandsShelf({ shelf: { name, items, metadata }, style }: RendererProps) {
  // An empty string counts as no colour here, and the same test below withholds the padding and
  // the rounded band.
  const backgroundColor = metadata?.background_color || COLORS.WHITE;
  // The hook stands to the left of &&, so it runs at every render, as hooks must.
  const band = useIsInset() && cls('mh3 br3 ovh');
  // On a tablet four brands take CENTRED_ROW and five take CARD_ROW; elsewhere it is CARD_ROW for
  // any number.
  const isCentred = isTablet && items.length <= MOST_CENTRED;
  return (
    <View style={style}>
      <View style={[{ backgroundColor }, !!metadata?.background_color && [cls('pt3 pb2'), band]]}>
        {name?.length > 1 && <ShelfTitle title={name} useLargeTitle />}
        <SidewaysList
          role="group"
          aria-label={format(TEXT.SHELF_HEADER_PROMOTIONS_ARIA, name ?? '')}
          data={items as ShelfLink[]}
          keyExtractor={keyOfLink}
          renderItem={({ item, index }) => (
            <Brand brand={item} index={index} hasLabel={!!metadata?.show_labels} />
          )}
          ItemSeparatorComponent={Gap}
          contentContainerStyle={isCentred ? CENTRED_ROW : CARD_ROW}
        />
      </View>
    </View>
  );
}
const Gap = () => <View style={cls('w3')} />;

function Brand({ brand, index, hasLabel }: { brand: ShelfLink; index: number; hasLabel: boolean }) {
  const trackLinkPress = useTrackLinkPress();
  // The landing page's slug was read while rendering, so opening the search first does not change
  // what the report says.
  const open = useOneShot(() => {
    openSearchToPromo({ category_id: brand.id, display_name: brand.name });
    trackLinkPress(brand, index);
  });
  return (
    <Touchable aria-label={brand.name} onPress={open} style={[cls('br3'), { width: LOGO_SIZE }]}>
      <View style={[cls('br3 ovh'), { height: LOGO_SIZE }]}>
        <ShelfPicture url={brand.image_url} />
      </View>
      {hasLabel && <Text style={cls('mt2 tc f_c2 GREY_6')}>{brand.name}</Text>}
    </Touchable>
  );
}
