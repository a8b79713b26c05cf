import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Icon, type IconName } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import { VerticalDividerLine } from '../../components/layout/VerticalDividerLine';
import { Text } from '../../components/text/Text';
import { cls, type Style } from '../../components/theme/classes';
import { HtmlTemplate } from '../../components/web/HtmlTemplate';
import { formatUpgradeCredit } from '../../membership/formatUpgradeCredit';
import { getPPOUpgradeCreditCents } from '../../membership/ppoPassesSelectors';
import { TEXT } from '../../text/TEXT';

export function MembershipPerks() {
  const creditCents = useSelector(getPPOUpgradeCreditCents);
  return (
    <View style={[cls('gutter-h pt2 asc wp100'), { maxWidth: 400 }]}>
      <Perk
        icon={ICONS.HEART}
        ground={cls('bg-PURPLE_LIGHT')}
        title={TEXT.PREFERRED_SHOPPER_MEMBERSHIP_PERK_1_TITLE}
        text={TEXT.PREFERRED_SHOPPER_MEMBERSHIP_PERK_1_SUBTITLE}
      />
      <Perk
        icon="dollar_circle"
        ground={cls('bg-TEAL_LIGHT')}
        title={TEXT.PREFERRED_SHOPPER_MEMBERSHIP_PERK_2_TITLE}
        text={TEXT.PREFERRED_SHOPPER_MEMBERSHIP_PERK_2_SUBTITLE}
      />
      {!!creditCents && (
        <>
          <VerticalDividerLine style={cls('mv3')} />
          <HtmlTemplate
            template={formatUpgradeCredit(
              TEXT.PREFERRED_SHOPPER_MEMBERSHIP_UPGRADE_CREDIT,
              creditCents,
            )}
            defaultTextAlignment="tc"
          />
        </>
      )}
    </View>
  );
}

interface PerkProps {
  icon: IconName;
  ground: Style;
  title: string;
  text: string;
}

const Perk = ({ icon, ground, title, text }: PerkProps) => (
  <View style={cls('flx-row aic mt3')}>
    <View style={[cls('aic jcc br2'), ground, { width: 54, height: 54 }]}>
      <Icon name={icon} size={22} color="GREY_9" />
    </View>
    <View style={cls('flx-i ml3')}>
      <Text style={cls('f_t2 GREY_9')}>{title}</Text>
      <Text style={cls('f_b2 GREY_8')}>{text}</Text>
    </View>
  </View>
);
