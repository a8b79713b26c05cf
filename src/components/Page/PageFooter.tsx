import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Footer, type FooterProps } from '../ActionSheet/Footer';
import { PrimaryButton } from '../PrimaryButton';
import { cls } from '../theme/classes';

export const PageFooter = (props: FooterProps) => <Footer {...props} />;

/** The one thing to do on a page. */
export const PageFooterCTA = (props: ComponentProps<typeof PrimaryButton>) => (
  <View style={cls('layer_1')}>
    <PageFooter>
      <PrimaryButton {...props} />
    </PageFooter>
  </View>
);
