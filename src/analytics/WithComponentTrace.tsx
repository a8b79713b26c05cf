import type { ComponentType } from 'react';
import { useComponentTrace } from './useComponentTrace';

/** `WithComponentTrace('Checkout')(CheckoutScreen)` is the same screen, measured. */
export const WithComponentTrace =
  (name: string) =>
  <Props extends object>(Screen: ComponentType<Props>) =>
    function Traced(props: Props) {
      useComponentTrace(name);
      return <Screen {...props} />;
    };
