import { Touchable } from '../../components/buttons/Touchable';
import { useOneShot } from '../../components/hooks/useOneShot';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';

/** Leads from signing up to logging in, and back: "Already have an account? Log in". */
export const OtherWay = ({
  question,
  answer,
  onPress,
}: {
  question: string;
  answer: string;
  onPress: () => void;
}) => (
  <Touchable
    aria-label={`${question} ${answer}`}
    style={[cls('flx-row flx-wrap jcc aic'), { minHeight: 44 }]}
    onPress={useOneShot(onPress)}
  >
    <Text style={cls('f_b2 GREY_9 mr2')}>{question}</Text>
    <Text style={cls('f_bt2 TEAL')}>{answer}</Text>
  </Touchable>
);
