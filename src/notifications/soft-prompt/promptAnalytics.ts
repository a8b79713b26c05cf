import { Platform } from '../../platform/Platform';

/** The app's own question, and after it the one that the phone asks. */
const sourceOf = (isSoftPrompt: boolean) =>
  isSoftPrompt ? 'larko' : Platform('ios_system' as const, 'android_system' as const);

export const buildIOSPromptViewedAnalytics = (isSoftPrompt: boolean, location?: string) => ({
  message_name: 'push_notification' as const,
  source: sourceOf(isSoftPrompt),
  location,
});
export const buildIOSPromptClickedAnalytics = <Content extends string>(
  content: Content,
  isSoftPrompt: boolean,
  location?: string,
) => ({ ...buildIOSPromptViewedAnalytics(isSoftPrompt, location), content });
