import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { groupNamed } from '../../components/accessibility/groupNamed';
import type { ScrollHandle } from '../../components/lists/ScrollView';
import { SidewaysScrollView } from '../../components/lists/SidewaysScrollView';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import type { GettersSetters } from './VariationsContext';
import { getOptionCountText } from './variationTexts';

export interface Option {
  name: string;
  swatch_url?: string;
}
export interface PickerProps extends GettersSetters {
  title: string;
  options: Option[];
  /** Only there do colours show as pictures of the product. */
  isFromVariationActionSheet?: boolean;
}
interface OptionRowProps extends PickerProps {
  /** Where all options have the same. */
  optionWidth?: number;
  renderOption: (option: Option) => ReactNode;
}

const GUTTER = 16;
const GAP = 8;
/** So many options are in sight without scrolling. */
const IN_SIGHT = 5;
const SCROLL_AFTER_MS = 500;

/** A heading over a row of options. It brings its own gutters, so that the row scrolls from edge to edge. */
export function OptionRow(props: OptionRowProps) {
  const { title, options, optionWidth = 0, getIsSelected, renderOption } = props;
  const { width } = useWindowDimensions();
  const row = useRef<ScrollHandle>(null);
  const places = useRef<number[]>([]);
  const count = getOptionCountText(options);

  const revealSelected = useEffectEvent(() => {
    const index = options.findIndex(({ name }) => getIsSelected(name));
    const x = places.current[index];
    if (index >= IN_SIGHT && x) row.current?.scrollTo({ x: x - GUTTER, animated: true });
  });
  useEffect(() => {
    const timer = setTimeout(revealSelected, SCROLL_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View {...groupNamed(title, 'radiogroup')} style={cls('mb2')}>
      <Text
        role="heading"
        aria-level={props.isFromVariationActionSheet ? 3 : 2}
        aria-label={`${title} ${count}`}
        style={cls('gutter-h f_c2 GREY_9')}
      >
        {format(TEXT.VARIATION_PICKER_VARIANT_LABEL, title)}{' '}
        <Text style={cls('f_b2 GREY_6')}>{count}</Text>
      </Text>
      <SidewaysScrollView
        ref={row}
        bounces={false}
        contentContainerStyle={[
          cls('gutter-h pv2'),
          { gap: gapIn(width, optionWidth, options.length) },
        ]}
      >
        {options.map((option, index) => (
          <View
            key={option.name}
            onLayout={({ nativeEvent }) => void (places.current[index] = nativeEvent.layout.x)}
          >
            {renderOption(option)}
          </View>
        ))}
      </SidewaysScrollView>
    </View>
  );
}

/** On a phone, half an option at the window's edge is all that tells of more. */
function gapIn(windowWidth: number, optionWidth: number, count: number) {
  const fits = count * (optionWidth + GAP) - GAP <= windowWidth - 2 * GUTTER;
  if (isTablet || !optionWidth || fits) return GAP;
  const room = windowWidth - GUTTER - optionWidth / 2;
  return room / Math.floor(room / (optionWidth + GAP)) - optionWidth;
}
