import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { ActivityIndicatorOverlay } from '../../components/ActivityIndicatorOverlay';
import { MESSAGE_BOX_VARIANTS, MessageBox } from '../../components/MessageBox';
import { Page } from '../../components/Page/Page';
import { PageFooterCTA } from '../../components/Page/PageFooter';
import { PageScrollView } from '../../components/Page/PageScrollView';
import { DismissablePageHeaderWithTitle } from '../../components/PageHeader/PageHeaderWithTitle';
import { PillButton } from '../../components/PillButton';
import { PrimaryButtonSkeleton } from '../../components/PrimaryButtonSkeleton';
import { ProgressBar } from '../../components/ProgressBar/ProgressBar';
import { SectionHeader } from '../../components/SectionHeader';
import { Text } from '../../components/Text';
import { TextButton } from '../../components/TextButton';
import { cls } from '../../components/theme/classes';
import { VerticalDividerLine } from '../../components/VerticalDividerLine';

export function CheckoutPage() {
  const navigation = useNavigation();
  const [total, setTotal] = useState(12);
  const [isPlacing, setIsPlacing] = useState(false);
  const [isUpdating, setIsUpdating] = useState(false);
  const [size, setSize] = useState('S');
  return (
    <Page>
      <DismissablePageHeaderWithTitle
        title="Checkout"
        onDismiss={() => navigation.goBack()}
        pressTitle="Help"
        onPress={() => setIsUpdating(true)}
      />
      <PageScrollView contentContainerStyle={cls('gutter')}>
        <MessageBox
          type={MESSAGE_BOX_VARIANTS.ATTENTION}
          text="1 or more coupons in your order expire before the chosen delivery date."
        />
        <View style={cls('flx-row jcsb aic mt3')}>
          <SectionHeader text="Delivery" />
          <PillButton onPress={() => setTotal(total + 6)} />
        </View>
        <Text style={cls('f_b1 GREY_9 mt3')}>12 Oak St, Austin</Text>
        <Text style={cls('f_b2 GREY_6 mb3')}>Today, 4 to 5 pm</Text>
        <VerticalDividerLine />
        <SectionHeader text="Bags" style={cls('mt3 mb3')} />
        <View style={cls('flx-row mb3')}>
          {['S', 'M', 'L'].map((name) => (
            <PillButton
              key={name}
              text={name}
              type="tertiary"
              active={name === size}
              style={cls('mr2')}
              onPress={() => setSize(name)}
            />
          ))}
        </View>
        <VerticalDividerLine />
        <SectionHeader text="Summary" style={cls('mt3 mb3')} />
        <View style={cls('layer_1 br2 ovh mb3')}>
          <Text style={cls('f_b1 GREY_9 ma3')}>{`$${total} of $35 for free delivery`}</Text>
          <ProgressBar attached max={35} value={total} />
        </View>
        <ProgressBar value={total} max={35} style={cls('mb3')} />
        <MessageBox
          type={MESSAGE_BOX_VARIANTS.ALERT}
          titleText="Warning: Choking hazard"
          text="Small parts."
          style={cls('mb3')}
        />
        <MessageBox
          text="Tap to see how credits are used."
          onPress={() => setIsUpdating(true)}
          style={cls('mb3')}
        />
        <TextButton text="Add promo code" iconName="plus_circle" style={cls('asfs mb3')} />
        <PrimaryButtonSkeleton />
      </PageScrollView>
      <PageFooterCTA
        text="Place order"
        isInProgress={isPlacing}
        onPress={() => {
          setIsPlacing(true);
          setTimeout(() => setIsPlacing(false), 3000);
        }}
      />
      <ActivityIndicatorOverlay visible={isUpdating} textContent="Updating payment information" />
    </Page>
  );
}
