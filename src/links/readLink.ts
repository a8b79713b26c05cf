const IDS = [
  'store_id',
  'order_id',
  'product_id',
  'categoryId',
  'category_id',
  'promotion_category_id',
] as const;
const TEXTS = [
  'query',
  'category_name',
  'promotion_category_name',
  'landingPageSlug',
  'landingPageType',
  'coupon_id',
] as const;
const FLAGS = ['active_deals', 'new_deals', 'featured'] as const;

/** What links may bring along. */
export type LinkFields = { [Field in (typeof IDS)[number]]?: number } & {
  [Field in (typeof TEXTS)[number]]?: string;
} & { [Field in (typeof FLAGS)[number]]?: boolean };

const isGiven = (value: unknown) => value !== undefined && value !== null && value !== '';
const isId = (value: unknown) => /^\d{1,15}$/.test(String(value));
const isText = (value: unknown) => typeof value === 'string' || typeof value === 'number';
const isFlag = (value: unknown) => /^(true|false)$/.test(String(value));

/**
 * The one door for what comes with a link: known fields only, each of its kind.
 * An id that is anything but digits makes the whole link worthless.
 */
export function readLink(params: Record<string, unknown>): LinkFields | undefined {
  if (IDS.some((id) => isGiven(params[id]) && !isId(params[id]))) return undefined;
  const read = <T>(
    fields: readonly string[],
    isKind: (value: unknown) => boolean,
    convert: (value: unknown) => T,
  ) =>
    Object.fromEntries(
      fields
        .filter((field) => isKind(params[field]))
        .map((field) => [field, convert(params[field])]),
    );
  return {
    ...read(IDS, isId, Number),
    ...read(TEXTS, isText, String),
    ...read(FLAGS, isFlag, (value) => String(value) === 'true'),
  };
}
