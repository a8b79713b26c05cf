import type { CHECKOUT_TYPE } from '../config/constants';
import type { RouteName } from '../navigation/routes';
import type { Platform } from '../platform/Platform';
import type * as vocabulary from './vocabulary';

type TextsOf<Table> = Table extends string
  ? Table
  : Table extends object
    ? TextsOf<Table[keyof Table]>
    : never;
type Text = TextsOf<typeof vocabulary>;
type Phrase = Extract<Text, `${string} ${string}`>;
type ValuePhrase = TextsOf<
  | typeof vocabulary.PRODUCT_SOURCES
  | typeof vocabulary.SUBSTITUTION_BACKUP_PREFERENCE_TYPES
  | Extract<(typeof vocabulary.CHECKOUT_EVENTS)[keyof typeof vocabulary.CHECKOUT_EVENTS], object>
>;

/** Has places for the source and the destination of products. */
export type EventTemplate = Extract<Phrase, `${string}\${0}${string}`>;

/** Events are named by phrases. The last ones stand in no table. */
export type EventName =
  | Exclude<Phrase, EventTemplate | ValuePhrase>
  | 'CREATE_PAYMENT_METHOD_FAILURE'
  | 'Delivery Window Submitted'
  | 'Delivery Window Viewed'
  | 'LOGIN_COMPLETED'
  | 'Message Viewed'
  | 'editOrder';

/** What a property may say in words of ours: a text of a table, a route, or one of these. */
type Word =
  | Text
  | RouteName
  | TextsOf<typeof CHECKOUT_TYPE>
  | typeof Platform.OS
  | ''
  | 'Learn free delivery with Larko Plenara'
  | 'MyOrders'
  | 'Save'
  | 'Promo Products Action Sheet'
  | 'all_categories'
  | 'browse'
  | 'buy_packs'
  | 'call'
  | 'chat'
  | 'checkout'
  | 'collapse'
  | 'confirm'
  | 'email'
  | 'expand'
  | 'feature'
  | 'fragment'
  | 'got_it'
  | 'get_help'
  | 'gplus'
  | 'help'
  | 'android_system'
  | 'ios_system'
  | 'item_issue_edu'
  | 'lead_gen'
  | 'lifetime_savings'
  | 'lifetime_savings_info'
  | 'lifetime_savings_money'
  | 'lifetime_savings_time'
  | 'new_user'
  | 'note'
  | 'order_help'
  | 'on_screen'
  | 'order_promo_link'
  | 'post_order_help'
  | 'promo_shop'
  | 'page'
  | 'push_notification'
  | 'return_user'
  | 'sub_nav'
  | 'top'
  | 'typed'
  | 'welcome'
  | 'zkws';

type Value<T> = T extends string ? (string extends T ? T : Word) : T;
type Secret = 'token' | 'password' | 'code' | 'address' | 'note' | 'card';
/** Refuses misspelt words and what nobody but the customer may know. Texts that come from data are free. */
export type Checked<Properties> = {
  [Name in keyof Properties]: Name extends Secret ? never : Value<Properties[Name]>;
};
