import {CONST} from '@/CONST';
import {TextInput, type TextInputProps} from '@/components/kit/inputs/TextInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {modifyRoomName} from './modifyRoomName';

export type RoomNameInputProps = Omit<TextInputProps, 'prefixCharacter' | 'uncontrolled'>;

/** Takes the name of a room. The prefix stands before the field; the value has it, and hyphens in place of blanks. */
export function RoomNameInput({value = '', onInputChange, onChangeText, ...props}: RoomNameInputProps) {
    const {translate} = useLocalize();
    const {ROOM_PREFIX} = CONST.POLICY;

    const change = (text: string) => {
        // Somebody who is used to it types the prefix too.
        const name = text.startsWith(ROOM_PREFIX) ? text.slice(ROOM_PREFIX.length) : text;
        const roomName = modifyRoomName(name.toLowerCase());
        onInputChange?.(roomName);
        onChangeText?.(roomName);
    };

    return (
        <TextInput
            label={translate('newRoomPage.roomName')}
            autoCapitalize="none"
            autoCorrect={false}
            spellCheck={false}
            {...props}
            prefixCharacter={ROOM_PREFIX}
            value={value.startsWith(ROOM_PREFIX) ? value.slice(ROOM_PREFIX.length) : value}
            onInputChange={change}
        />
    );
}
