import { cls } from '../../components/theme/classes';

/** The strip of either banner. */
export const BANNER = { ...cls('aic jcc max-h6 gutter-h pv2 ovh'), minHeight: 88 };
