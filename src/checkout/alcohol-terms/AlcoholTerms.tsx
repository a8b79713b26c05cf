import { CloseablePageHeaderWithSubtitle } from '../../components/page-header/PageHeaderWithSubtitle';
import { Page } from '../../components/page/Page';
import { PageFooterCTA } from '../../components/page/PageFooter';
import { PageScrollView } from '../../components/page/PageScrollView';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { WebLink } from '../../components/web/WebLink';
import { LINKS } from '../../config/links';
import { TEXT } from '../../text/TEXT';

const TERMS = [
  TEXT.ALCOHOL_TERMS_LEGAL_COPY_1,
  TEXT.ALCOHOL_TERMS_LEGAL_COPY_2,
  TEXT.ALCOHOL_TERMS_LEGAL_COPY_3,
  TEXT.ALCOHOL_TERMS_LEGAL_COPY_4,
];
const PARAGRAPH = cls('gutter-h mt3 f_b2 GREY_9');

// Only phones draw a text's last line break, so the texts lose theirs and a margin makes the gap.
export const AlcoholTerms = ({
  goBack,
  goToCheckout,
}: {
  goBack: () => void;
  goToCheckout: () => void;
}) => (
  <Page>
    <CloseablePageHeaderWithSubtitle title={TEXT.ALCOHOL_TERMS_TITLE} onClose={goBack} />
    <PageScrollView contentContainerStyle={cls('gutter-b')}>
      <Text style={PARAGRAPH}>
        {TEXT.ALCOHOL_TERMS_LEGAL_COPY_PROMOTIONS}
        <WebLink address={LINKS.CREDITS_LEARN_MORE_LINK} style={cls('TEAL underline')}>
          {TEXT.ALCOHOL_TERMS_LEGAL_COPY_PROMOTIONS_LINK_TEXT}
        </WebLink>
        {TEXT.ALCOHOL_TERMS_LEGAL_COPY_PROMOTIONS_END.trimEnd()}
      </Text>
      {TERMS.map((term) => (
        <Text key={term} style={PARAGRAPH}>
          {term.trimEnd()}
        </Text>
      ))}
    </PageScrollView>
    <PageFooterCTA text={TEXT.ALCOHOL_TERMS_CONFIRM} onPress={goToCheckout} />
  </Page>
);
