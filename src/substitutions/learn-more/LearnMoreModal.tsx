import { useRef } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { MODAL_EVENTS } from '../../analytics/vocabulary';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { useMount } from '../../components/hooks/useMount';
import { Modal, type ModalHandle } from '../../components/overlays/Modal';
import { Svg } from '../../components/pictures/Svg';
import { Heading } from '../../components/text/Heading';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';
import { BACKUPS_SVG } from './BACKUPS_SVG';

const TOPIC = 'backup 101';
const MESSAGE = { content: TOPIC, message_id: TOPIC, message_name: TOPIC, source: 'larko' };

/** Explains what the shopper does with backups. */
export function LearnMoreModal() {
  const modal = useRef<ModalHandle>(null);
  const isLow = useWindowDimensions().height < ROOM_FOR_PICTURE;
  useMount(() => {
    AnalyticsService.track(MODAL_EVENTS.MODAL_MESSAGE_VIEWED, MESSAGE);
  });
  const acknowledge = () => {
    AnalyticsService.track(MODAL_EVENTS.MODAL_BUTTON_CLICKED, MESSAGE);
    void modal.current?.close();
  };
  return (
    <Modal
      ref={modal}
      useKeyboardAwareScrollView
      footer={
        <View style={[cls('pv3'), SIDES]}>
          <PrimaryButton text="OK" onPress={acknowledge} />
        </View>
      }
    >
      <View style={[cls('aic pb2'), SIDES]}>
        {!isLow && <Svg name={BACKUPS_SVG} size={{ width: 90, height: 90 }} style={cls('mb3')} />}
        <Heading level={2} style={cls('mb3 f_t2 tc GREY_9')}>
          {TEXT.SUBSTITUTIONS_LEARN_MORE_MODAL_TITLE}
        </Heading>
        <Text style={cls('f_b2 tc GREY_6')}>{TEXT.SUBSTITUTIONS_LEARN_MORE_MODAL_BODY}</Text>
      </View>
    </Modal>
  );
}

const SIDES = { paddingHorizontal: 24 };
/** In a lower window it would push the second paragraph out of sight. */
const ROOM_FOR_PICTURE = 600;
