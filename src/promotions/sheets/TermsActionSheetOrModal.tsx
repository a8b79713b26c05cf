import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { Touchable } from '../../components/buttons/Touchable';
import { useOneShot } from '../../components/hooks/useOneShot';
import { getWrapperComponent } from '../../components/overlays/getWrapperComponent';
import { SheetTitle } from '../../components/overlays/SheetTitle';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import type { Routes } from '../../navigation/routes';
import { expirationDateA11yLabel } from '../../payments/expirationDate';
import type { PromotionRecord } from '../../products/PromotionRecord';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';

const [Terms, displayName] = getWrapperComponent('Terms');

export function TermsActionSheetOrModal() {
  const { params } = useRoute<RouteProp<Routes, 'TermsActionSheetOrModal'>>();
  const promotion = params?.promotion ?? {};
  const { display_name = '', display_description } = promotion;
  return (
    <Terms
      header={
        <View style={cls('gutter-h')}>
          <SheetTitle>{display_name}</SheetTitle>
        </View>
      }
    >
      <View style={cls('ph4 pb4')}>
        {!!display_description && (
          <Text style={cls('tc mb3 f_b1 GREY_9')}>{display_description}</Text>
        )}
        <TermsParagraph {...promotion} />
      </View>
    </Terms>
  );
}
TermsActionSheetOrModal.displayName = displayName;

function TermsParagraph(promotion: Partial<PromotionRecord>) {
  const { terms = '', full_terms_url: url, full_terms_title } = promotion;
  const linkTitle = url && full_terms_title;
  const lastDay = promotion.valid_through_string || dayOf(promotion.valid_through);
  const spokenEnd = lastDay && `expires ${expirationDateA11yLabel(lastDay, true)}`;
  const label = [terms, linkTitle, spokenEnd].filter(Boolean).join(' ');
  const open = useOneShot((sourceURL: string) =>
    NavigationService.push('LarkoWebView', { sourceURL }),
  );

  const paragraph = (
    <Text accessibilityLabel={linkTitle ? undefined : label} style={cls('tc f_b3 GREY_6')}>
      {terms}{' '}
      {!!linkTitle && (
        <>
          <Text style={cls('f_b3 TEAL underline')}>{linkTitle}</Text>
          {'. '}
        </>
      )}
      {!!lastDay && format(TEXT.EXPIRES_TEXT, lastDay)}
    </Text>
  );
  return linkTitle ? (
    <Touchable aria-label={label} onPress={() => open(url)}>
      {paragraph}
    </Touchable>
  ) : (
    paragraph
  );
}

/** "6/30", where the device is. Nothing for an offer without an end. */
function dayOf(instant?: string) {
  const date = new Date(instant ?? NaN);
  return Number.isNaN(date.getTime()) ? '' : `${date.getMonth() + 1}/${date.getDate()}`;
}
