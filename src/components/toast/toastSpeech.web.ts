import type * as phone from './toastSpeech';

// A browser reads a toast when it appears, since it is an alert, and has buttons of its own in it.
export const toastBox: typeof phone.toastBox = () => ({});
export const useToastAnnouncement: typeof phone.useToastAnnouncement = () => {};
