import { useNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useRef, useState } from 'react';
import { TextInput, View } from 'react-native';
import { ActionSheet } from '../../components/ActionSheet/ActionSheet';
import { ActionSheetFlatList } from '../../components/ActionSheet/ActionSheetFlatList';
import type { ActionSheetHandle } from '../../components/ActionSheet/ActionSheetHandle';
import { ActionSheetSectionList } from '../../components/ActionSheet/ActionSheetSectionList';
import { sagaYesNoAlert, showOkAlert } from '../../components/alerts';
import { getWrapperComponent } from '../../components/getWrapperComponent';
import { Heading } from '../../components/Heading';
import { PrimaryButton } from '../../components/PrimaryButton';
import { ScreenLayout } from '../../components/ScreenLayout';
import { Text } from '../../components/Text';
import { cls } from '../../components/theme/classes';
import { ActionSheetTransition } from '../../components/transitions';

const Stack = createStackNavigator<Record<string, undefined>>();

/** Sheets and modals over a page with a counter, which shows whether it takes touches. */
export const SheetsPage = () => (
  <Stack.Navigator
    screenOptions={{ headerShown: false }}
    screenLayout={({ children }) => <ScreenLayout>{children}</ScreenLayout>}
  >
    <Stack.Screen name="Below" component={Below} />
    <Stack.Group screenOptions={ActionSheetTransition}>
      <Stack.Screen name="Terms" component={Terms} />
      <Stack.Screen name="Form" component={Form} />
      <Stack.Screen name="Strict" component={Strict} />
      <Stack.Screen name="Steps" component={Steps} />
      <Stack.Screen name="Shops" component={Shops} />
      <Stack.Screen name="Filters" component={Filters} />
    </Stack.Group>
  </Stack.Navigator>
);

function Below() {
  const [count, setCount] = useState(0);
  return (
    <View style={cls('flx-i pa3 bg-WHITE')}>
      <Opener name="Terms" />
      <Opener name="Form" />
      <Opener name="Strict" />
      <Opener name="Steps" />
      <Opener name="Shops" />
      <Opener name="Filters" />
      <PrimaryButton text={`Count ${count}`} onPress={() => setCount(count + 1)} />
    </View>
  );
}
const Opener = ({ name }: { name: string }) => {
  const navigation = useNavigation<{
    navigate: (name: string) => void;
    push: (name: string) => void;
  }>();
  return <PrimaryButton text={name} style={cls('mb3')} onPress={() => navigation.push(name)} />;
};

const [TermsWrapper] = getWrapperComponent('Terms');
function Terms() {
  const wrapper = useRef<ActionSheetHandle>(null);
  const [isLong, setIsLong] = useState(false);
  const forget = async () => {
    const question = { title: 'Forget it all?', body: 'This cannot be undone.' };
    if (await sagaYesNoAlert(question)) await wrapper.current?.close();
    else await showOkAlert({ title: 'Nothing was forgotten' });
  };
  return (
    <TermsWrapper
      ref={wrapper}
      header={
        <Heading level={2} style={cls('pb3 tc')}>
          Terms
        </Heading>
      }
    >
      <View style={cls('ph3')}>
        {Array.from({ length: isLong ? 60 : 8 }, (_, i) => (
          <Text key={i} style={cls('f_b1')}>{`Line ${i + 1}`}</Text>
        ))}
        <PrimaryButton
          text={isLong ? 'Less' : 'More'}
          style={cls('mv3')}
          onPress={() => setIsLong(!isLong)}
        />
        <PrimaryButton text="Forget" style={cls('mb3')} onPress={() => void forget()} />
        <Opener name="Form" />
        <PrimaryButton
          text="Done"
          style={cls('mb3')}
          onPress={() => void wrapper.current?.close()}
        />
      </View>
    </TermsWrapper>
  );
}

function Form() {
  const sheet = useRef<ActionSheetHandle>(null);
  return (
    <ActionSheet
      ref={sheet}
      header={
        <Heading level={2} style={cls('pb3 tc')}>
          Form
        </Heading>
      }
      footer={<PrimaryButton text="Save" onPress={() => void sheet.current?.close()} />}
    >
      <View style={cls('ph3')}>
        <TextInput aria-label="Name" style={cls('ba br2 pa3 mb3 f_b1')} />
        <TextInput aria-label="Note" multiline style={cls('ba br2 pa3 mb3 f_b1')} />
      </View>
    </ActionSheet>
  );
}

const Strict = () => {
  const sheet = useRef<ActionSheetHandle>(null);
  return (
    <ActionSheet ref={sheet} allowEscape={false} name="Strict">
      <View style={cls('pa3')}>
        <PrimaryButton text="Agree" onPress={() => void sheet.current?.close()} />
      </View>
    </ActionSheet>
  );
};

const SHOPS = Array.from({ length: 50 }, (_, i) => `Shop ${i + 1}`);
const Row = ({ item }: { item: string }) => <Text style={cls('pa3 f_b1')}>{item}</Text>;

const Shops = () => (
  <ActionSheetFlatList
    openFull={false}
    smallHeight={500}
    header={
      <Heading level={2} style={cls('pb3 tc')}>
        Shops
      </Heading>
    }
    data={SHOPS}
    keyExtractor={(item) => item}
    renderItem={({ item }) => <Row item={item} />}
  />
);

const Filters = () => (
  <ActionSheetSectionList
    gradientFooter
    header={
      <Heading level={2} style={cls('pb3 tc')}>
        Filters
      </Heading>
    }
    footer={<PrimaryButton text="View" />}
    sections={[
      { key: 'a', data: SHOPS.slice(0, 10) },
      { key: 'b', data: SHOPS.slice(10, 20) },
    ]}
    renderSectionHeader={({ section }) => (
      <Text style={cls('pa3 f_t2 bg-WHITE')}>{section.key}</Text>
    )}
    keyExtractor={(item) => item}
    renderItem={({ item }) => <Row item={item} />}
  />
);

const STEP = {
  duration: 200,
  create: { type: 'easeIn', property: 'opacity', duration: 200, delay: 100 },
  update: { type: 'easeInEaseOut' },
} as const;
const [StepsWrapper] = getWrapperComponent('Steps');

function Steps() {
  const wrapper = useRef<ActionSheetHandle>(null);
  const [step, setStep] = useState(1);
  const go = (next: number) => {
    wrapper.current?.animateNextTransition();
    setStep(next);
    wrapper.current?.focusAccessibilityToGestureHandler();
  };
  return (
    <StepsWrapper
      ref={wrapper}
      name="Steps"
      preventFull
      ignorePreviousSnapPosition
      transition={STEP}
    >
      <View key={step} style={cls('ph3 pb3')}>
        <Heading level={2} style={cls('pb3')}>{`Step ${step}`}</Heading>
        <View style={{ height: step * 100 }} />
        <PrimaryButton text="Next" onPress={() => go(step + 1)} />
      </View>
    </StepsWrapper>
  );
}
