import { use, useState } from 'react';
import { View } from 'react-native';
import { Accordion } from '../../components/accordion/Accordion';
import { AccordionSegment } from '../../components/accordion/AccordionSegment';
import { PagingTab } from '../../components/paging-tabs/PagingTab';
import { PagingTabs } from '../../components/paging-tabs/PagingTabs';
import { TabContext, TabContextProvider } from '../../components/paging-tabs/TabContext';
import { RadioListItem } from '../../components/RadioListItem';
import { ScrollView } from '../../components/ScrollView';
import { Switch } from '../../components/Switch';
import { Tab } from '../../components/tabs/Tab';
import { Tabs } from '../../components/tabs/Tabs';
import { Text } from '../../components/Text';
import { TextButton } from '../../components/TextButton';
import { cls } from '../../components/theme/classes';
import { Touchable } from '../../components/Touchable';

const Lines = ({ of, count }: { of: string; count: number }) => (
  <View style={cls('gutter')}>
    {Array.from({ length: count }, (_, i) => (
      <Text key={i} style={cls('f_b1 GREY_9')}>{`${of} ${i + 1}`}</Text>
    ))}
    <TextButton text={`More ${of}`} />
  </View>
);

export function SelectionPage() {
  const [isOn, setIsOn] = useState(false);
  const [choice, setChoice] = useState('Call me');
  return (
    <ScrollView style={cls('bg-WHITE')}>
      <Tabs>
        <Tab title="Details">
          <Lines of="detail" count={6} />
        </Tab>
        <Tab title="Nutrition">
          <Lines of="nutrient" count={2} />
        </Tab>
      </Tabs>
      <Tabs asSegmentControl defaultTab={1} style={{ height: 160 }}>
        <Tab title="Delivery">
          <Lines of="delivery" count={2} />
        </Tab>
        <Tab title="Pickup">
          <Lines of="pickup" count={2} />
        </Tab>
      </Tabs>
      <Tabs>
        {['One', 'Two', 'Three', 'Four'].map((title) => (
          <Tab key={title} title={title} subtitle="Jan 5">
            <Lines of={title} count={1} />
          </Tab>
        ))}
      </Tabs>
      <View style={cls('flx-row aic jcsb gutter')}>
        <Text style={cls('f_b1 GREY_9')}>Leave my order at the door</Text>
        <Switch active={isOn} onPress={() => setIsOn(!isOn)} accessibilityLabel="At the door" />
      </View>
      <View role="radiogroup" aria-label="Replacements" style={cls('gutter')}>
        {['Call me', 'Use best judgement', 'Do not substitute'].map((title, i) => (
          <RadioListItem
            key={title}
            title={title}
            subtitle={i ? undefined : 'We ring you from the store'}
            selected={title === choice}
            disabled={i === 2}
            rightAligned={i === 1}
            onPress={setChoice}
            onPressResult={title}
          />
        ))}
      </View>
      <Accordion>
        {['Order', 'Delivery', 'Refund'].map((title) => (
          <AccordionSegment key={title} title={title} hasDivider={title !== 'Refund'}>
            <Lines of={`${title} answer`} count={3} />
          </AccordionSegment>
        ))}
      </Accordion>
    </ScrollView>
  );
}

const log = (text: string) => () => console.log(text);
const DAYS = ['Mon', 'Tue', 'Wed'].map((title) => ({
  title,
  onFocus: log(`${title} focus`),
  onBlur: log(`${title} blur`),
}));

export const PagingPage = () => (
  <View style={cls('flx-i bg-WHITE')}>
    <TabContextProvider>
      <DayHeader />
      <PagingTabs>
        {DAYS.map((day) => (
          <PagingTab key={day.title} {...day}>
            <Lines of={day.title} count={8} />
          </PagingTab>
        ))}
      </PagingTabs>
    </TabContextProvider>
  </View>
);

function DayHeader() {
  const { tabs, activeTab, scrollViewRef, pageWidth } = use(TabContext);
  return (
    <View role="tablist" style={cls('flx-row')}>
      {tabs.map(({ title }, i) => (
        <Touchable
          key={title}
          role="tab"
          selected={i === activeTab}
          style={cls('flx-i gutter')}
          onPress={() => scrollViewRef.current?.scrollTo({ x: i * pageWidth })}
        >
          <Text style={i === activeTab ? cls('f_c1 TEAL') : cls('f_b1 GREY_6')}>{title}</Text>
        </Touchable>
      ))}
    </View>
  );
}
