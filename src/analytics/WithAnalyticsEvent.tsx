import type { ComponentType } from 'react';
import type { Checked, EventName } from './EventName';
import { useTrack } from './useTrack';

export interface Pressable {
  onPress?: ((...args: any[]) => unknown) | null;
}

/**
 * A control whose press is tracked, then done:
 * `const SignInButton = WithAnalyticsEvent(PrimaryButton, 'Action Sheet Button Clicked')`.
 * What is declared around it goes along, and its own `analytics={{ content: 'cont_apple' }}`.
 */
export function WithAnalyticsEvent<Props extends Pressable>(
  Component: ComponentType<Props>,
  event: EventName,
) {
  function Tracked<const Own extends Checked<Own>>({
    analytics,
    ...props
  }: Props & { analytics?: Own }) {
    const track = useTrack();
    const press = (...args: unknown[]) => {
      track(event, analytics);
      props.onPress?.(...args);
    };
    return <Component {...(props as unknown as Props)} onPress={press} />;
  }
  Tracked.displayName = `${Component.displayName ?? Component.name}WithAnalyticsEvent`;
  return Tracked;
}
