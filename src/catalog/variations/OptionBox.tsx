import { StyleSheet, View } from 'react-native';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';

interface OptionBoxProps {
  name: string;
  isSelected: boolean;
  isStruck?: boolean;
}

/** An option as its name in a box. The border lies over the box: a thicker one moves nothing. */
export function OptionBox({ name, isSelected, isStruck }: OptionBoxProps) {
  const color = isStruck ? 'GREY_4' : isSelected ? 'TEAL' : 'GREY_9';
  return (
    <View style={[cls('aic jcc ph2 br2 ovh'), styles.box]}>
      <Text style={[cls('ph1 tc f_c2'), cls(color), styles.name]}>{name}</Text>
      {isStruck && <View style={[cls('absolute bg-GREY_4'), styles.stroke]} />}
      <View style={[cls('absolute-fill br2'), cls(isSelected ? 'b2 b--TEAL' : 'ba b--GREY_3')]} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { minHeight: 45 },
  name: { minWidth: 45 },
  stroke: { width: 1, height: 60, transform: [{ rotate: '35deg' }] },
});
