import { View } from 'react-native';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { expectStrayTap } from '../../components/buttons/isStrayTap';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { TextButton } from '../../components/buttons/TextButton';
import { Spinner } from '../../components/feedback/Spinner';
import { Heading } from '../../components/text/Heading';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';
import { SelectedBackupOption } from './SelectedBackupOption';
import type { BackupChoice } from './useBackupChoice';

/** What stands above the suggestions, or in their place. */
export function BackupSection({ choice }: { choice: BackupChoice }) {
  const { backup, isListShown } = choice;
  function remove() {
    expectStrayTap(); // the first suggestion takes the button's place
    choice.clear();
  }
  if (!choice.isOffered)
    return (
      <Text style={cls('gutter-h f_b2 GREY_6')}>{TEXT.ADD_NOTES_BACKUP_OPTIONS_NOT_AVAILABLE}</Text>
    );
  return (
    <View style={cls('gutter-h')}>
      <View accessible style={cls('mb3')}>
        <Heading level={2}>{TEXT.BACKUP_OPTION_TITLE}</Heading>
        <Text style={cls('f_b2 GREY_6')}>{TEXT.BACKUP_OPTION_SUBTITLE}</Text>
        {choice.hasGone && isListShown && (
          <Text style={cls('mt2 f_b2 ORANGE_DARK')}>
            {TEXT.SUBSTITUTIONS_ACTIONS_SHEET_SUBTITLE_NOT_AVAILABLE}
          </Text>
        )}
      </View>
      {backup && !isListShown ? (
        <>
          <SelectedBackupOption backup={backup} />
          <TextButton
            text={TEXT.REMOVE_BACKUP_OPTION_BUTTON}
            style={cls('asfs mt3')}
            onPress={remove}
          />
        </>
      ) : (
        <PrimaryButton
          type={BUTTON_VARIANTS.TERTIARY}
          text={TEXT.START_CUSTOM_SEARCH}
          style={cls('mb2')}
          onPress={() => void choice.search()}
        />
      )}
      {isListShown && choice.isLoading && (
        <View style={cls('pb5')}>
          <Spinner />
        </View>
      )}
    </View>
  );
}
