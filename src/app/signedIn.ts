// All that only a signed-in customer sees, and that the rest of the app reaches through `signedInCode`.
export { AppStack } from './AppStack';
export { toastKinds } from './toastKinds';
