import type { IconName } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import type { Color } from '../../components/theme/colors';
import { TEXT } from '../../text/TEXT';

interface SoftPromptData {
  title: string;
  subtitle: string;
  reasons: { icon: IconName; color: Color; text: string }[];
  /** Opens the settings where the system has been refused. */
  accept: string;
  decline: string;
}

const GENERAL: SoftPromptData = {
  title: TEXT.IOS_SOFT_PROMPT_TITLE,
  subtitle: TEXT.IOS_SOFT_PROMPT_COPY_REASON,
  reasons: [
    { icon: ICONS.COMMENT, color: 'YELLOW', text: TEXT.IOS_SOFT_PROMPT_COPY_ORDERS },
    { icon: ICONS.SALE, color: 'PROMO_ORANGE', text: TEXT.IOS_SOFT_PROMPT_COPY_SAVINGS },
  ],
  accept: TEXT.IOS_SOFT_PROMPT_ACCEPT,
  decline: TEXT.IOS_SOFT_PROMPT_DECLINE,
};
const ORDER: SoftPromptData = {
  title: TEXT.IOS_SOFT_PROMPT_ORDER_SCREEN_TITLE,
  subtitle: TEXT.IOS_SOFT_PROMPT_ORDER_SCREEN_COPY_REASON,
  reasons: [
    {
      icon: ICONS.GROCERIES,
      color: 'BLUE',
      text: TEXT.IOS_SOFT_PROMPT_ORDER_SCREEN_SHOP_TIME_START,
    },
    {
      icon: ICONS.TRUCK,
      color: 'PROMO_ORANGE',
      text: TEXT.IOS_SOFT_PROMPT_ORDER_SCREEN_DELIVERY_CONFIRMATION,
    },
  ],
  accept: TEXT.IOS_SOFT_PROMPT_ORDER_SCREEN_ACCEPT,
  decline: TEXT.IOS_SOFT_PROMPT_ORDER_SCREEN_DECLINE,
};
const ORDER_DECLINED: SoftPromptData = {
  title: TEXT.IOS_SYSTEM_PROMPT_DECLINED_TITLE,
  subtitle: TEXT.IOS_SYSTEM_PROMPT_DECLINED_COPY_REASON,
  reasons: [
    { icon: ICONS.COG, color: 'BLUE', text: TEXT.IOS_SYSTEM_PROMPT_DECLINED_INSTRUCTION_ONE },
    {
      icon: ICONS.SWITCH_TOGGLE,
      color: 'PRIMARY',
      text: TEXT.IOS_SYSTEM_PROMPT_DECLINED_INSTRUCTION_TWO,
    },
  ],
  accept: TEXT.IOS_SYSTEM_PROMPT_DECLINED_GO_TO_SETTINGS,
  decline: TEXT.IOS_SYSTEM_PROMPT_DECLINED_NO_THANKS,
};

/** What the sheet says, by the screen below it and whether the system has been refused. */
export function softPromptData(routeName?: string, isDeclined = false): SoftPromptData {
  if (routeName === 'Order') return isDeclined ? ORDER_DECLINED : ORDER;
  return isDeclined ? { ...GENERAL, accept: ORDER_DECLINED.accept } : GENERAL;
}
