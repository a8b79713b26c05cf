import { cls } from '../../components/theme/classes';

/** Measures that the links share with their skeleton. A link has room for two lines of title, needed or not. */
export const QUICK_LINK = {
  strip: cls('mb2'),
  /** In the middle while all fit, else from the left. */
  row: cls('flx-row min-wp100 jcc ph2'),
  link: { alignItems: 'center', minWidth: 80, minHeight: 104, padding: 4, borderRadius: 8 },
  box: { ...cls('aic jcc mb1 ba b--GREY_3'), width: 60, height: 60, borderRadius: 18 },
  picture: { width: 44, height: 44 },
} as const;
