import { View } from 'react-native';
import { TextButton } from '../../components/buttons/TextButton';
import { Touchable } from '../../components/buttons/Touchable';
import { useOneShot } from '../../components/hooks/useOneShot';
import { Svg } from '../../components/pictures/Svg';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import type { PromotionRecord } from '../../products/PromotionRecord';
import { formatStatementsForA11y } from '../../text/formatStatementsForA11y';
import { TEXT } from '../../text/TEXT';

const PICTURE = { width: 45, height: 45 };

/** An offer that takes the fee away. All of it leads to the offer's terms. */
export function FreeDeliveryPromotionCard({ promotion }: { promotion: PromotionRecord }) {
  const { display_name, valid_through_string: lastDay } = promotion;
  const expiry = lastDay && `${TEXT.EXPIRES_TEXT_STRING} ${lastDay}`;
  const openTerms = useOneShot(() =>
    NavigationService.push('TermsActionSheetOrModal', { promotion }),
  );
  return (
    <View pointerEvents="box-none" style={cls('flx-row aic mh3 mt2 gutter')}>
      <Touchable
        aria-label={formatStatementsForA11y([
          'Promotion',
          display_name,
          expiry,
          'Press to view promotion terms',
        ])}
        style={cls('absolute-fill br2 bg-OATMEAL')}
        onPress={openTerms}
      />
      <View pointerEvents="none">
        <Svg name="free_delivery" size={PICTURE} />
      </View>
      <View pointerEvents="box-none" style={cls('flx-i ml3')}>
        <View aria-hidden pointerEvents="none">
          <Text numberOfLines={1} style={cls('f_c2 GREY_9')}>
            {display_name}
          </Text>
        </View>
        <View pointerEvents="box-none" style={cls('flx-row flx-wrap aic mt1')}>
          {!!expiry && (
            <View aria-hidden pointerEvents="none" style={cls('flx-row')}>
              <Text style={cls('f_b3 GREY_6')}>{expiry}</Text>
              <Text style={cls('mh2 f_b3 GREY_4')}>|</Text>
            </View>
          )}
          <TextButton text={TEXT.PROMOTION_TERMS_BUTTON_TEXT} onPress={openTerms} />
        </View>
      </View>
    </View>
  );
}
