import { View } from 'react-native';
import { groupNamed } from '../../components/accessibility/groupNamed';
import { Heading } from '../../components/text/Heading';
import { cls } from '../../components/theme/classes';
import { announce } from '../../platform/accessibility';
import { formatRatingAllyLabel } from '../parts/formatRatingAllyLabel';
import { RatingStarsV2 } from '../parts/RatingStarsV2';

interface StarQuestionProps {
  question: string;
  /** 1 for the one that the page is about. */
  level: 1 | 2;
  starA11yLabel: string;
  rating: number | undefined;
  onRate: (rating: number) => void;
}

export function StarQuestion({ question, level, onRate, ...stars }: StarQuestionProps) {
  function rate(rating: number) {
    onRate(rating);
    announce(formatRatingAllyLabel(rating));
  }
  return (
    <View {...groupNamed(question)} style={cls('aic')}>
      <Heading level={level} style={cls(level === 1 ? 'f_ft1 tc mb2' : 'tc mb2')}>
        {question}
      </Heading>
      <RatingStarsV2 {...stars} size={32} editMode onRatingChanged={rate} />
    </View>
  );
}
