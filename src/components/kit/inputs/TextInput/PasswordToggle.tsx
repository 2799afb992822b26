/*
 * A button that holds no state: it draws what isRevealed says and calls onToggle, and the owner of
 * the flag draws it anew.
 */
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

/** Shows what is typed into a password field, and hides it again. */
export function PasswordToggle({isRevealed, onToggle}: {isRevealed: boolean; onToggle: () => void}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The label names what a press will do, not what is shown now: a revealed password gives
    // 'form.hidePassword' and the icon 'EyeDisabled'.
    const label = translate(isRevealed ? 'form.hidePassword' : 'form.showPassword');
    // Cancelling the default of the mouse press keeps the focus in the field while the button is
    // used.
    return (
        <Tooltip text={label}>
            <PressableWithoutFeedback
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={label}
                shouldUseAutoHitSlop
                onMouseDown={(event) => event.preventDefault()}
                onPress={onToggle}
                style={[styles.ml2, styles.br2]}
            >
                <Icon src={isRevealed ? 'EyeDisabled' : 'Eye'} fill={theme.icon} />
            </PressableWithoutFeedback>
        </Tooltip>
    );
}
