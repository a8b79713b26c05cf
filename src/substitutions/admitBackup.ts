import { showOkAlert } from '../components/overlays/alerts';
import type { ProductRecord } from '../products/ProductRecord';
import { TEXT } from '../text/TEXT';

/** Alcohol stands in for alcohol only, whose terms the customer accepts. A refusal is told in an alert. */
export function admitBackup(product: ProductRecord, backup: ProductRecord) {
  if (product.termsRequired || !backup.termsRequired) return true;
  void showOkAlert({ title: TEXT.INVALID_SUBSTITUTE_TITLE, body: TEXT.INVALID_SUBSTITUTE_BODY });
  return false;
}
