import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { BUTTON_VARIANTS } from '../../components/buttonLook';
import { PrimaryButton } from '../../components/PrimaryButton';
import { cls } from '../../components/theme/classes';

/** Every button in every state. */
export function ButtonsPage() {
  const [presses, setPresses] = useState(0);
  const press = () => setPresses(presses + 1);
  return (
    <ScrollView contentContainerStyle={cls('pa3')} style={cls('bg-WHITE')}>
      {Object.values(BUTTON_VARIANTS).map((type) => (
        <View key={type} style={cls('mb3')}>
          <PrimaryButton text={`${type} ${presses}`} type={type} onPress={press} />
          <View style={cls('flx-row jcsb mt2')}>
            <PrimaryButton compact text="compact" type={type} onPress={press} />
            <PrimaryButton compact isInProgress text="in progress" type={type} onPress={press} />
            <PrimaryButton compact disabled text="disabled" type={type} onPress={press} />
          </View>
        </View>
      ))}
      <PrimaryButton
        text="Continue with single delivery for $7.99, and tell the shopper to ring twice"
        onPress={press}
      />
    </ScrollView>
  );
}
