import { useState } from 'react';
import { View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { Heading } from '../../components/Heading';
import { Icon } from '../../components/Icon';
import { IconButton } from '../../components/IconButton';
import { ICONS } from '../../components/ICONS';
import { ICON_SVGS } from '../../components/iconSvgs';
import { IconWithBadge } from '../../components/IconWithBadge';
import { IconWithIndicator } from '../../components/IconWithIndicator';
import { Image } from '../../components/Image';
import { PICTURE_SVGS } from '../../components/pictureSvgs';
import { SelectedIndicator } from '../../components/SelectedIndicator';
import { Svg } from '../../components/Svg';
import { Text } from '../../components/Text';
import { cls } from '../../components/theme/classes';
import { VectorImage } from '../../components/VectorImage';

export function IconsPage() {
  const [count, setCount] = useState(8);
  return (
    <ScrollView style={cls('flx-i bg-WHITE')} contentContainerStyle={cls('gutter')}>
      <Heading level={1}>Icons</Heading>
      <View style={cls('flx-row aic jcsb pv3')}>
        <IconButton
          iconName={ICONS.PLUS_CIRCLE}
          accessibilityLabel="More"
          onPress={() => setCount(count * 2)}
        />
        <IconWithBadge name={ICONS.SHOPPING_CART} size={24} badgeCount={count} />
        <IconWithBadge name={ICONS.SHOPPING_CART} size={24} badgeCount={3} badgeColor="TEAL" />
        <IconWithIndicator name={ICONS.HEART} size={24} showIndicator />
        <SelectedIndicator selected />
        <SelectedIndicator selected name="radio_selected_fill" />
        <SelectedIndicator selected={false} />
        <SelectedIndicator selected={false} disabled />
      </View>
      <View style={cls('flx-row flx-wrap aic')}>
        {Object.values(ICONS)
          .filter((name) => /^(card|google)_/.test(name))
          .map((name) => (
            <VectorImage key={name} name={name} size={64} style={cls('mr3 mb3')} />
          ))}
        <Image url="" style={cls('w5 h5')} />
      </View>
      <View style={cls('flx-row flx-wrap')}>
        {(Object.keys(ICON_SVGS) as (keyof typeof ICON_SVGS)[]).map((name) => (
          <View key={name} style={cls('w5 aic mr3 mb2')}>
            <Icon name={name} size={24} color="TEAL_DARK" />
            <Text numberOfLines={1} style={cls('f_bt3 GREY_6')}>
              {name}
            </Text>
          </View>
        ))}
      </View>
      {(Object.keys(PICTURE_SVGS) as (keyof typeof PICTURE_SVGS)[]).map((name) => (
        <View key={name} style={cls('mb3 aifs')}>
          <Svg name={name} />
          <Text style={cls('f_bt3 GREY_6')}>{name}</Text>
        </View>
      ))}
    </ScrollView>
  );
}
