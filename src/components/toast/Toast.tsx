import { type ComponentType, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { useIsScreenReaderOn } from '../../platform/accessibility';
import type { ToastProps } from '../../state/ToastProps';
import { TEXT } from '../../text/TEXT';
import { setFocus } from '../accessibility/setFocus';
import { Touchable } from '../buttons/Touchable';
import { useEffectWithPrevious } from '../hooks/useEffectWithPrevious';
import { Icon } from '../icons/Icon';
import { ICONS } from '../icons/ICONS';
import { ErrorBoundary } from '../screen/ErrorBoundary';
import { cls } from '../theme/classes';
import { dropToast, hideToast, type ToastType } from './toastActions';
import type { ToastState } from './toastReducer';
import { getToastState } from './toastSelectors';
import { toastBox } from './toastSpeech';
import { type NamedToastAction, OfferToastActionContext } from './useToastAction';
import { useToastFade } from './useToastFade';
import { useToastFocus } from './useToastFocus';
import { LEAST_HEIGHT, useToastPlace } from './useToastPlace';

/** What draws each kind of toast, loaded when the first one shows. Its properties are the payload's `toastProps`. */
export type ToastKinds = { [Kind in ToastType]?: () => ComponentType<ToastProps[Kind]> };

/** Shows the one toast that the store holds, above every screen. */
export const Toast = ({ kinds }: { kinds: ToastKinds }) => (
  <ErrorBoundary FallbackComponent={FailedToast}>
    <ToastInFront kinds={kinds} />
  </ErrorBoundary>
);

/** Leaves its place to the next one. */
function FailedToast({ retry }: { retry: () => void }) {
  const { toastProps } = useSelector(getToastState);
  const dispatch = useDispatch();
  useEffect(() => void dispatch(dropToast()), [dispatch]);
  useEffectWithPrevious(
    (failed) => {
      if (failed && failed !== toastProps) retry();
    },
    [toastProps],
  );
  return null;
}

function ToastInFront({ kinds }: { kinds: ToastKinds }) {
  const toast = useSelector(getToastState);
  const { type, toastProps, actionable, isAnswer, isPassive, onPress } = toast;
  const isKnown = type !== '' && type in kinds;
  const visible = toast.visible && isKnown;
  const isBar = toastProps.isPpoUpgradeTest;
  const dispatch = useDispatch();
  const hide = () => void dispatch(hideToast());
  const [isDrawn, fade] = useToastFade(visible);
  const bottom = useToastPlace(visible, { isBar, isAnswer });
  const focusProps = useToastFocus(visible);

  // A kind that nobody draws would be an empty frame, and keep the others waiting.
  useEffect(() => {
    if (toast.visible && !isKnown) dispatch(dropToast());
  }, [toast, isKnown, dispatch]);

  const [ownAction, setOwnAction] = useState<NamedToastAction>();
  const box = useRef<View>(null);
  const isReaderOn = useIsScreenReaderOn();
  useEffect(() => {
    if (visible && actionable && isReaderOn) setFocus(box);
  }, [visible, actionable, isReaderOn, toastProps]);

  if (!isDrawn || !isKnown) return null;
  return (
    <View
      {...focusProps}
      pointerEvents={isPassive ? 'none' : 'box-none'}
      style={[
        cls('absolute left-0 right-0 aic'),
        !isBar && cls('gutter-h'),
        { bottom, zIndex: 10 },
      ]}
    >
      <Animated.View
        role="alert"
        style={[cls(isBar ? 'wp100' : 'wp100 layer_3 br2'), !isBar && WIDTH, fade]}
      >
        {/* A button only where the toast leads somewhere: its content may hold buttons of its own. */}
        <Touchable
          role={onPress ? 'button' : 'none'}
          tabIndex={onPress ? 0 : -1}
          accessible={false}
          onPress={onPress ?? hide}
        >
          <View
            ref={box}
            {...toastBox(Boolean(actionable), hide, ownAction)}
            style={[
              cls('flx-row aic pv2 bg-TOAST_BACKGROUND ovh'),
              cls(isBar ? 'br0' : 'br2'),
              { minHeight: LEAST_HEIGHT },
              { paddingRight: actionable ? 40 : 16 },
            ]}
          >
            <OfferToastActionContext value={setOwnAction}>
              {getToastToDisplay(kinds, { type, toastProps })}
            </OfferToastActionContext>
          </View>
        </Touchable>
        {actionable && (
          <Touchable
            accessibilityLabel={TEXT.CLOSE}
            {...HIDDEN_ON_PHONES}
            style={[cls('absolute top-0 bottom-0 right-0 aic jcc'), { width: 40 }]}
            onPress={hide}
          >
            <Icon name={ICONS.CLOSE} size={24} color="WHITE" />
          </Touchable>
        )}
      </Animated.View>
    </View>
  );
}

function getToastToDisplay(kinds: ToastKinds, toast: Pick<ToastState, 'type' | 'toastProps'>) {
  const Kind: ComponentType<any> | '' | undefined = toast.type && kinds[toast.type]?.();
  return Kind && <Kind {...toast.toastProps} />;
}

const WIDTH = { maxWidth: 414 };
/** There the screen reader dismisses the toast itself. */
const HIDDEN_ON_PHONES = {
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
} as const;
