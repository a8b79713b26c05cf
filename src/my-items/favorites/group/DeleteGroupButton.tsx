import { useDispatch } from 'react-redux';
import { BUTTON_VARIANTS } from '../../../components/buttons/buttonLook';
import { PillButton } from '../../../components/buttons/PillButton';
import { withHaptic } from '../../../components/buttons/withHaptic';
import { showYesNoAlert } from '../../../components/overlays/alerts';
import { cls } from '../../../components/theme/classes';
import { HAPTIC_TYPE } from '../../../platform/HAPTIC_TYPE';
import { TEXT } from '../../../text/TEXT';
import { deleteFavoritesGroup } from '../../favoritesActions';
import type { FavoritesGroupRecord } from '../../FavoritesGroupRecord';

interface DeleteGroupButtonProps {
  /** A group that is not known cannot be deleted. */
  group: FavoritesGroupRecord | undefined;
  onDeleted: () => void;
}

export function DeleteGroupButton({ group, onDeleted }: DeleteGroupButtonProps) {
  const dispatch = useDispatch();
  const ask = () =>
    showYesNoAlert({
      title: TEXT.FAVORITES_DELETE_GROUP_ALERT_TITLE,
      body: TEXT.FAVORITES_DELETE_GROUP_ALERT_BODY,
      yesCallBack: () => group && dispatch(deleteFavoritesGroup(group, onDeleted)),
    });
  return (
    <PillButton
      text={TEXT.FAVORITES_DELETE_GROUP_TEXT}
      type={BUTTON_VARIANTS.SECONDARY}
      disabled={!group}
      onPress={withHaptic(ask, HAPTIC_TYPE.IMPACT_MEDIUM)}
      style={cls('asc mv4')}
    />
  );
}
