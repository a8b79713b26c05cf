import { Heading } from '../text/Heading';
import { cls } from '../theme/classes';

/** What a sheet is called, in its header. */
export const SheetTitle = ({ children }: { children: string }) => (
  <Heading level={2} style={cls('tc pb3')}>
    {children}
  </Heading>
);
