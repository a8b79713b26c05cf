import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { WebLink } from '../../components/web/WebLink';
import { LINKS } from '../../config/links';
import { TEXT } from '../../text/TEXT';
import { LINK_LOOK } from './LINK_LOOK';

export const LegalCopy = () => (
  <Text style={cls('f_b3 GREY_6')}>
    {TEXT.PREFERENCES_LEGAL_COPY_FRONT}
    <WebLink address={LINKS.PREFERENCES_WELLNESS_CLAIMS_LINK} style={LINK_LOOK}>
      {TEXT.PREFERENCES_LEGAL_COPY_LINK_1}
    </WebLink>
    {TEXT.PREFERENCES_LEGAL_COPY_MIDDLE}
    <WebLink address={LINKS.PREFERENCES_FOOD_AND_BEV_WARRANTY_LINK} style={LINK_LOOK}>
      {TEXT.PREFERENCES_LEGAL_COPY_LINK_2}
    </WebLink>
    {TEXT.PREFERENCES_LEGAL_COPY_END}
  </Text>
);
