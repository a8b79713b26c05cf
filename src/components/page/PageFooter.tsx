import { type ComponentProps, use, useLayoutEffect } from 'react';
import { View } from 'react-native';
import { AboveKeyboard } from '../../platform/keyboard';
import { Footer, type FooterProps, useSpareRoom } from '../action-sheet/Footer';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { cls } from '../theme/classes';
import { Foot } from '../toast/Foot';
import { COLUMN_WIDTH, PageContext } from './PageContext';

export function PageFooter({ style, ...props }: FooterProps) {
  const { columnStyle, setHasFooter } = use(PageContext);
  useLayoutEffect(() => {
    setHasFooter(true);
    return () => setHasFooter(false);
  }, [setHasFooter]);
  return (
    <AboveKeyboard spare={useSpareRoom()}>
      <Foot>
        <Footer {...props} style={[columnStyle, columnStyle && INSIDE_GUTTERS, style]} />
      </Foot>
    </AboveKeyboard>
  );
}
const INSIDE_GUTTERS = { maxWidth: COLUMN_WIDTH - 32 };

/** The one thing to do on a page. */
export const PageFooterCTA = (props: ComponentProps<typeof PrimaryButton>) => (
  <View style={cls('layer_1')}>
    <PageFooter>
      <PrimaryButton {...props} />
    </PageFooter>
  </View>
);
