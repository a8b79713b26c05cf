import { cls } from '../theme/classes';
import { VerticalDividerLine } from './VerticalDividerLine';

/** The line between the rows of a list. It ends where their content does. */
export const RowDivider = () => <VerticalDividerLine style={cls('mh3')} />;
