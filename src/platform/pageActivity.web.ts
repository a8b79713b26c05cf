import type { pageActivity as OnPhones } from './pageActivity';

const isActive = () => !document.hidden && navigator.onLine;

export const pageActivity: typeof OnPhones = {
  isActive,
  onChange: (listener) => {
    let wasActive = isActive();
    const notice = () => {
      if (isActive() === wasActive) return;
      wasActive = isActive();
      listener();
    };
    document.addEventListener('visibilitychange', notice);
    window.addEventListener('online', notice);
    window.addEventListener('offline', notice);
    return () => {
      document.removeEventListener('visibilitychange', notice);
      window.removeEventListener('online', notice);
      window.removeEventListener('offline', notice);
    };
  },
};
