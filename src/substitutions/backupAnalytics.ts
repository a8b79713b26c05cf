import { AnalyticsService } from '../analytics/AnalyticsService';
import { buildBaseProductAnalytics } from '../analytics/buildBaseProductAnalytics';
import {
  SUBSTITUTION_BACKUP_PREFERENCE_TYPES as PREFERENCES,
  SUBSTITUTION_BACKUP_SELECTOR_TYPES,
  SUBSTITUTION_BACKUP_SUGGESTION_TYPES,
  SUBSTITUTION_EVENTS,
} from '../analytics/vocabulary';
import type { ProductRecord } from '../products/ProductRecord';
import type { Suggestion } from './SubstitutePreference';

function buildBaseBackupProductAnalytics(backup: ProductRecord) {
  const base = buildBaseProductAnalytics(backup);
  return {
    backup_product_id: base.product_id,
    backup_product_name: base.product_name,
    backup_product_price: base.product_price,
    backup_brand_name: base.brand_name,
    backup_product_labels: base.product_labels,
    backup_promotion_displayed: base.promotion_displayed,
  };
}

function describePrimary(product: ProductRecord) {
  const base = buildBaseProductAnalytics(product);
  return {
    primary_product_id: base.product_id,
    primary_product_name: base.product_name,
    primary_product_price: base.product_price,
    primary_brand_name: base.brand_name,
  };
}

/** The events about the backup of `product`, which is chosen among `shown`. */
export function backupEvents(product: ProductRecord, shown: ProductRecord[]) {
  const describeBackup = (backup: ProductRecord) => {
    const { backup_promotion_displayed: _, ...base } = buildBaseBackupProductAnalytics(backup);
    return { ...base, backup_grid_index: shown.findIndex(({ id }) => id === backup.id) };
  };
  const tracker =
    (event: (typeof SUBSTITUTION_EVENTS)[`BACKUP_PREFERENCE_${'SELECTED' | 'SAVED'}`]) =>
    (preference: keyof typeof PREFERENCES | null, backup?: ProductRecord) =>
      AnalyticsService.track(event, {
        backup_preference: preference && PREFERENCES[preference],
        ...describePrimary(product),
        ...(backup && describeBackup(backup)),
      });
  return {
    /** A backup that is let go has no preference. */
    selected: tracker(SUBSTITUTION_EVENTS.BACKUP_PREFERENCE_SELECTED),
    saved: tracker(SUBSTITUTION_EVENTS.BACKUP_PREFERENCE_SAVED),
  };
}

export function trackBackupViewed({ item, index }: { item: Suggestion; index: number }) {
  AnalyticsService.track(SUBSTITUTION_EVENTS.BACKUP_PRODUCT_VIEWED, {
    backup_suggestion_type: item.suggestionType ?? SUBSTITUTION_BACKUP_SUGGESTION_TYPES.SEARCH,
    ...buildBaseBackupProductAnalytics(item),
    backup_grid_index: index,
  });
}

export function trackPickerViewed(product: ProductRecord, routeBelow: string | undefined) {
  AnalyticsService.track(SUBSTITUTION_EVENTS.BACKUP_SELECTOR_VIEWED, {
    selector_style: SUBSTITUTION_BACKUP_SELECTOR_TYPES.ACTION_SHEET,
    selector_trigger_location: routeBelow,
    ...describePrimary(product),
    primary_product_labels: buildBaseProductAnalytics(product).product_labels,
  });
}

export function trackFormViewed(product: ProductRecord, routeBelow: string | undefined) {
  const { product_id, product_name, product_price, brand_name, product_labels } =
    buildBaseProductAnalytics(product);
  AnalyticsService.track(SUBSTITUTION_EVENTS.PRODUCT_INSTRUCTIONS_CLICKED, {
    location: routeBelow,
    product_id,
    product_name,
    product_price,
    brand_name,
    product_labels,
  });
}
