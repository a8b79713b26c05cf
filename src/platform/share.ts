import { Share } from 'react-native';
import { Platform } from './Platform';

/** Offers a message and a link to other apps. That the customer thinks better of it is no failure. */
export async function share({
  title,
  message,
  url,
}: {
  title?: string;
  message?: string;
  url?: string;
}) {
  // Android drops `url`.
  const content =
    Platform.OS === 'android' || !url
      ? { title, message: [message, url].filter(Boolean).join(' ') }
      : { title, message, url };
  await Share.share(content, { subject: title, dialogTitle: title });
}
