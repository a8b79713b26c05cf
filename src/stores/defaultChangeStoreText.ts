import { format } from '../text/format';
import { TEXT } from '../text/TEXT';
import type { ChangeStoreQuestion } from './ChangeStoreQuestion';

type Stores = Pick<ChangeStoreQuestion, 'isStoreInMetro' | 'storeInfo' | 'currentStore'>;

/** The words of the question, for whoever brings none of their own. */
export const defaultChangeStoreText = {
  getTitle: ({ isStoreInMetro, storeInfo }: Stores) =>
    format(
      isStoreInMetro ? TEXT.STORE_MODAL_AVAILABLE_TITLE : TEXT.STORE_MODAL_UNAVAILABLE_TITLE,
      storeInfo.name,
    ),
  getSubtitle: ({ isStoreInMetro, storeInfo, currentStore }: Stores) =>
    isStoreInMetro
      ? format(TEXT.STORE_MODAL_AVAILABLE_SUBTITLE, currentStore.name ?? '')
      : format(TEXT.STORE_MODAL_UNAVAILABLE_SUBTITLE, storeInfo.name),
  getConfirmButtonText: ({ isStoreInMetro, storeInfo }: Stores) =>
    isStoreInMetro
      ? format(TEXT.STORE_MODAL_GO_TO_STORE, storeInfo.name)
      : TEXT.STORE_MODAL_GO_TO_ADDRESSES,
};
