import { type ReactNode, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useOwnTouches } from '../../../components/dragging/useOwnTouches';
import { cls } from '../../../components/theme/classes';
import { SURFACES, useZoomControls } from './browserControls';
import { createZoomGestures } from './createZoomGestures';
import { isZoomed, NO_ZOOM } from './zoom';

const always = () => true;

/** Lets its picture be pinched and panned while `scalable`, and forgets the zoom when that ends. */
export function ZoomableWrapper({
  scalable,
  children,
}: {
  scalable: boolean;
  children: ReactNode;
}) {
  const [zoom, setZoom] = useState(NO_ZOOM);
  const [gestures] = useState(() => createZoomGestures(setZoom));
  const surface = useRef<View>(null);
  useOwnTouches(surface, always);
  useZoomControls(surface, scalable, gestures.step);
  useEffect(() => (scalable ? gestures.reset : undefined), [scalable, gestures]);

  const { scale, offsetX, offsetY } = zoom;
  return (
    <View
      ref={surface}
      {...(scalable && gestures.panHandlers)}
      style={[cls('wp100 hp100 ovh'), isZoomed(zoom) ? SURFACES.panning : SURFACES.zooming]}
    >
      <View
        testID={scalable ? 'zoomed-picture' : undefined}
        pointerEvents="none"
        style={[
          cls('flx-i aic jcc'),
          { transform: [{ scale }, { translateX: offsetX }, { translateY: offsetY }] },
        ]}
      >
        {children}
      </View>
    </View>
  );
}
