import { useState } from 'react';
import { useMount } from '../../components/hooks/useMount';
import { Platform } from '../../platform/Platform';
import { appleSignIn } from '../../platform/stand-ins/appleSignIn';

/** A question that fails leaves what is usual on the platform. */
export function useAppleAuthenticationIsAvailable() {
  const [isAvailable, setIsAvailable] = useState(Platform.OS === 'ios');
  useMount(() => void appleSignIn.isAvailable().then(setIsAvailable, NOOP));
  return isAvailable;
}
