import { View } from 'react-native';
import { Touchable } from '../../components/buttons/Touchable';
import { Icon } from '../../components/icons/Icon';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';
import { Pager } from './Pager';

interface CarouselFooterProps {
  /** Counted from 0. */
  position: number;
  pageCount: number;
  onSkip: () => void;
  onNext: () => void;
}

/** How far one is, and the ways on. The last page has but one. */
export function CarouselFooter({ position, pageCount, onSkip, onNext }: CarouselFooterProps) {
  const isLast = position === pageCount - 1;
  return (
    <View style={cls('flx-row aic')}>
      {!isLast && (
        <>
          <Pager currentPage={position + 1} numOfPages={pageCount - 1} />
          <Touchable
            aria-label={TEXT.CAROUSEL_SKIP_BUTTON}
            style={[cls('jcc ph3'), { minHeight: 44 }]}
            onPress={onSkip}
          >
            <Text style={cls(isLarkoApp ? 'f_bt1 WHITE' : 'f_bt1 GREY_6')}>
              {TEXT.CAROUSEL_SKIP_BUTTON}
            </Text>
          </Touchable>
        </>
      )}
      <Touchable
        aria-label={isLast ? TEXT.CAROUSEL_GET_STARTED_BUTTON : TEXT.FAVORITES_ADD_GROUP_NEXT}
        style={[cls('jcc aic bg-TEAL'), NEXT]}
        onPress={onNext}
      >
        {isLast ? (
          <Text style={cls('f_bt2 tc WHITE')}>{TEXT.CAROUSEL_GET_STARTED_BUTTON}</Text>
        ) : (
          <Icon name="arrow_right_short" size={16} color="WHITE" />
        )}
      </Touchable>
    </View>
  );
}
const NEXT = { width: 64, height: 64, borderRadius: 32, marginLeft: 'auto' } as const;
