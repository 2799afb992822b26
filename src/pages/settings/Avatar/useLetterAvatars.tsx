import {type ReactNode, useMemo} from 'react';
import {getFirstAlphaNumericCharacter, getLetterAvatar, LETTER_AVATAR_COLOR_OPTIONS} from '@/styles';
import {ColoredLetterAvatar} from './ColoredLetterAvatar';

type LetterAvatar = {id: string; drawing: ReactNode};

const NO_AVATARS: readonly LetterAvatar[] = [];

/** The first letter of a name in each pair of colours. None for a name without letters and digits. */
export function useLetterAvatars(name: string | undefined, size?: string): readonly LetterAvatar[] {
    return useMemo(() => {
        const component = getLetterAvatar(name);
        const letter = getFirstAlphaNumericCharacter(name);
        return component
            ? LETTER_AVATAR_COLOR_OPTIONS.map((colors) => ({
                  id: `letter-avatar-${colors.backgroundColor}-${colors.fillColor}-${letter}`,
                  drawing: <ColoredLetterAvatar component={component} size={size} {...colors} />,
              }))
            : NO_AVATARS;
    }, [name, size]);
}
