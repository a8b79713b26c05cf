import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { Heading } from '../../components/Heading';
import { Text } from '../../components/Text';
import { type Word, cls } from '../../components/theme/classes';
import { type Color, COLORS } from '../../components/theme/colors';
import { TYPOGRAPHY_STYLES } from '../../components/theme/typography';
import { Touchable } from '../../components/Touchable';

export const BasePage = () => (
  <ScrollView style={cls('flx-i bg-WHITE')} contentContainerStyle={cls('gutter')}>
    <Heading level={1}>Base</Heading>
    <Touchables />
    <View style={cls('flx-row flx-wrap')}>
      {(Object.keys(COLORS) as Color[]).map((color) => (
        <View key={color} style={cls('w6 mr2 mb2')}>
          <View style={cls(`h4 br2 ba b--GREY_3 bg-${color}`)} />
          <Text style={cls('f_l GREY_6')}>{color}</Text>
        </View>
      ))}
    </View>
    {(Object.keys(TYPOGRAPHY_STYLES) as (keyof typeof TYPOGRAPHY_STYLES)[]).map((word) => (
      <Text key={word} style={cls(`GREY_9 ${word}`)}>
        {word} Fresh groceries, 3 for $4.50
      </Text>
    ))}
    <View style={cls('flx-row flx-wrap')}>
      {(['layer_basement', 'layer_0', 'layer_1', 'layer_2', 'layer_3'] satisfies Word[]).map(
        (layer) => (
          <View key={layer} style={cls(`ma3 pa3 br3 ${layer}`)}>
            <Text style={cls('f_b3')}>{layer}</Text>
          </View>
        ),
      )}
    </View>
  </ScrollView>
);

function Touchables() {
  const navigation = useNavigation();
  const [presses, setPresses] = useState(0);
  const [isOn, setIsOn] = useState(false);
  return (
    <View style={cls('flx-row aic mb3')}>
      <Touchable style={cls('pa2 br2 bg-TEAL_LIGHT mr4')} onPress={() => setPresses(presses + 1)}>
        <Text style={cls('f_b2')}>{`Pressed ${presses}`}</Text>
      </Touchable>
      <Touchable aria-label="Small" style={cls('mr4')} onPress={() => setPresses(presses + 1)}>
        {({ pressed }) => <View style={[cls('br8 bg-RED'), SMALL, pressed && cls('o-50')]} />}
      </Touchable>
      <Touchable
        style={cls('pa2 br2 bg-TEAL_LIGHT mr4')}
        onPress={() => navigation.navigate('icons' as never)}
      >
        <Text style={cls('f_b2')}>Icons</Text>
      </Touchable>
      <Touchable
        announceOnDisabledChange
        disabled={presses > 3}
        selected={isOn}
        style={cls('pa2 br2 ba b--GREY_4')}
        onPress={() => setIsOn(!isOn)}
      >
        <Text style={cls('f_b2')}>{isOn ? 'On' : 'Off'}</Text>
      </Touchable>
    </View>
  );
}

const SMALL = { width: 24, height: 24 };
