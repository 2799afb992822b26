/*
 * Draws an arrow icon that can be pressed, wrapped in a tooltip. The caller decides through
 * `onPress` what going back means; nothing here navigates.
 */
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {LedgerraIcons} from '@/styles';

/** The arrow at the start of a header. */
export function BackButton({onPress, fill}: {onPress: () => void; fill?: string}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // One translation serves as tooltip and as accessibility label, because the icon itself has no
    // words.
    const {translate} = useLocalize();
    // `onPress` is called without the press event, so a handler with optional parameters cannot
    // take the event for one of them.
    return (
        <Tooltip text={translate('common.back')}>
            <PressableWithoutFeedback
                id={CONST.BACK_BUTTON_NATIVE_ID}
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={translate('common.back')}
                onPress={() => onPress()}
                hoverStyle={styles.buttonHoveredBG}
                focusStyle={styles.focusRingInset}
                style={[styles.headerIconButton, styles.mr1]}
                testID="back-button"
            >
                <Icon src={LedgerraIcons.BackArrow} fill={fill ?? theme.icon} />
            </PressableWithoutFeedback>
        </Tooltip>
    );
}
