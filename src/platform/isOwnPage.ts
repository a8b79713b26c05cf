import { NativeConfig } from '../config/NativeConfig';

/** Whether an address is a page of our own: terms, help and the like. */
export const isOwnPage = (address: string) => address.startsWith(`${NativeConfig.urls.pagesHost}/`);
