/** The app's own question, and after it the one that an iPhone asks. */
const sourceOf = (isSoftPrompt: boolean) => (isSoftPrompt ? 'larko' : 'ios_system');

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
