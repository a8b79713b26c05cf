import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ScrollView } from '../../components/lists/ScrollView';
import { Page } from '../../components/page/Page';
import { PageFooter } from '../../components/page/PageFooter';
import { cls } from '../../components/theme/classes';

/** Has no header: its picture reaches the edges of the window. */
export const HeroPage = ({ children, footer }: { children: ReactNode; footer: ReactNode }) => (
  <Page>
    <ScrollView contentContainerStyle={cls('pb4')}>{children}</ScrollView>
    <View style={cls('layer_1')}>
      <PageFooter>{footer}</PageFooter>
    </View>
  </Page>
);
