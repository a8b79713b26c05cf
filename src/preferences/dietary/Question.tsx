import { View } from 'react-native';
import { groupNamed } from '../../components/accessibility/groupNamed';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PillButton } from '../../components/buttons/PillButton';
import { SkeletonBlock } from '../../components/feedback/SkeletonBlock';
import { Heading } from '../../components/text/Heading';
import { cls } from '../../components/theme/classes';
import type { PreferenceOption } from '../PreferencesSurveyRecord';

interface QuestionProps {
  title: string;
  isQuiz: boolean;
  /** Absent while they are awaited. */
  options?: PreferenceOption[];
  selected: string[];
  onToggle: (id: string) => void;
}
const PLACEHOLDER_WIDTHS = [84, 120, 104];

/** A heading, and a pill for each answer. Any number of them may be chosen. */
export const Question = ({ title, isQuiz, options, selected, onToggle }: QuestionProps) => (
  <View {...groupNamed(title)} aria-busy={!options} style={cls('mb4')}>
    <Heading level={2} style={isQuiz && cls('tc f_ft1')}>
      {title}
    </Heading>
    <View style={[cls('flx-row flx-wrap mt3'), isQuiz && cls('jcc'), GAPS]}>
      {options?.map(({ id, name }) => (
        <PillButton
          key={id}
          text={name}
          type={BUTTON_VARIANTS.PURPLE}
          isMultiSelect
          active={selected.includes(id)}
          onPress={() => onToggle(id)}
        />
      )) ??
        PLACEHOLDER_WIDTHS.map((width) => (
          <SkeletonBlock key={width} width={width} height={40} style={cls('br5')} />
        ))}
    </View>
  </View>
);

const GAPS = { columnGap: 8, rowGap: 12 };
