import { SectionHeader } from '../../components/lists/SectionHeader';
import { cls } from '../../components/theme/classes';

export const OrderSectionHeader = ({ text }: { text: string }) => (
  <SectionHeader text={text} style={cls('gutter-h mt4')} />
);
