/*
 * Shows a short text under up to two titles, inside the wrapper that `getWrapperComponent`
 * supplies together with the display name.
 */
import { View } from 'react-native';
import { getWrapperComponent } from '../../components/overlays/getWrapperComponent';
import { SheetTitle } from '../../components/overlays/SheetTitle';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';

const [Info, displayName] = getWrapperComponent('Info');

interface InfoProps {
  smallTitle?: string;
  largeTitle?: string;
  bodyText?: string;
}

/**
 * `!!` turns an empty title into false. An empty string would itself become a child of the `View`,
 * where React Native does not allow bare text.
 */
export const InfoActionSheetOrModal = ({ smallTitle, largeTitle, bodyText }: InfoProps) => (
  <Info
    preventFull
    header={
      <View style={cls('gutter-h')}>
        {!!smallTitle && <Text style={cls('tc mb1 f_c2 PROMO_ORANGE')}>{smallTitle}</Text>}
        {!!largeTitle && <SheetTitle>{largeTitle}</SheetTitle>}
      </View>
    }
  >
    <Text style={cls('tc ph4 pb4 f_b1 GREY_6')}>{bodyText}</Text>
  </Info>
);
InfoActionSheetOrModal.displayName = displayName;
