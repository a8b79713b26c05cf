/*
 * Draws a white SVG shape of the given size with a hole in it, through which whatever lies beneath
 * shows. The outer rectangle and the outline of the hole are one path, and the even-odd rule
 * leaves the inner one unfilled. The shadow belongs to the white shape and so falls into the hole.
 * Touches pass through.
 */
import { useId } from 'react';
import { View } from 'react-native';
import Svg, { FeDropShadow, Filter, Path } from 'react-native-svg';
import { cls } from '../../components/theme/classes';
import { COLORS } from '../../components/theme/colors';
import { Platform } from '../../platform/Platform';
import type { BundleLayout } from './GridCell';

interface Frame extends BundleLayout {
  width: number;
  height: number;
  isFloating: boolean;
}

const POINTER = { HEIGHT: 12, INSET: 16 };
const BOTTOM_BAND = 8;
const SIDE = { FLUSH: 16, INNER: 4 };
const RADIUS = 8;
const SHADOW =
  Platform.OS === 'android' ? { opacity: 0.2, radius: 10 } : { opacity: 0.1, radius: 5 };

/** A white frame over a bundle's grey card. What it leaves open is a sunken panel that points at the anchor product. */
export function SearchProductBundleContainer(frame: Frame) {
  const { width, height } = frame;
  // The signs that useId puts around its id could break the url reference, so they are taken out.
  // Each frame still has a filter id of its own.
  const shadow = `shadow${useId().replace(/\W/g, '')}`;
  return (
    <View aria-hidden pointerEvents="none" style={cls('absolute-fill ovh')}>
      <Svg width={width} height={height}>
        <Filter id={shadow}>
          <FeDropShadow
            dx={0}
            dy={2}
            stdDeviation={SHADOW.radius / 2}
            floodOpacity={SHADOW.opacity}
          />
        </Filter>
        <Path
          d={`M0 0 H${width} V${height} H0 Z ${outlineOfPanel(frame)}`}
          fill={COLORS.WHITE}
          fillRule="evenodd"
          filter={`url(#${shadow})`}
        />
      </Svg>
    </View>
  );
}

/** Clockwise from the upper left corner. */
function outlineOfPanel({
  width,
  height,
  cutoutLocation,
  isFloating,
  flushLeft,
  flushRight,
}: Frame) {
  // The white strip at one side. Without floating there is none, and the hole reaches the card's
  // edge.
  const strip = (isFlush: boolean) => (isFloating ? SIDE[isFlush ? 'FLUSH' : 'INNER'] : 0);
  const [left, right] = [strip(flushLeft), width - strip(flushRight)];
  const [top, bottom] = [POINTER.HEIGHT, height - BOTTOM_BAND];
  // The left foot of the pointer; its tip lies 12 further right, on the card's upper edge. For a
  // floating card 360 wide and flush left, the foot is at 32 for top-left and at 196 for
  // top-right.
  const pointer = POINTER.INSET + (cutoutLocation === 'top-right' ? width / 2 : left);
  // With a radius of 0 each arc ends where it begins and draws nothing, so the corners are square.
  const r = isFloating ? RADIUS : 0;
  const corner = (x: number, y: number) => `A${r} ${r} 0 0 1 ${x} ${y}`;
  return [
    `M${left + r} ${top} H${pointer} l${top} ${-top} l${top} ${top}`,
    `H${right - r} ${corner(right, top + r)}`,
    `V${bottom - r} ${corner(right - r, bottom)}`,
    `H${left + r} ${corner(left, bottom - r)}`,
    `V${top + r} ${corner(left + r, top)} Z`,
  ].join(' ');
}
