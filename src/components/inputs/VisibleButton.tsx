/*
 * Draws the eye button for a field with secret text. It keeps no state: icon and label tell what a
 * press will do, and the parent must flip `isVisible` in `onPress`.
 */
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';
import { cls } from '../theme/classes';
import { KEEPS_FOCUS } from './textBox';

interface VisibleButtonProps {
  /** Is the secret text to be read now? */
  isVisible: boolean;
  onPress?: () => void;
  testID?: string;
}

export const VisibleButton = ({ isVisible, onPress, testID }: VisibleButtonProps) => (
  <Touchable
    {...KEEPS_FOCUS}
    aria-label={isVisible ? 'hide text' : 'show text'}
    testID={testID}
    style={cls('pa2')}
    onPress={onPress}
  >
    <Icon name={isVisible ? 'eye_slash' : 'eye'} size={24} color="GREY_9" />
  </Touchable>
);
