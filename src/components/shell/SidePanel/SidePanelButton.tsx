/*
 * Draws a question mark button with a tooltip that opens the help panel through the shared side
 * panel hook. The same hook says when to hide it, so the button keeps no state and needs nothing
 * from its parent.
 */
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSidePanel} from '@/hooks/overlays/useSidePanel';
import {LedgerraIcons} from '@/styles';

/** Opens the help panel. It is away while the panel is there. */
export function SidePanelButton() {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Both values come from the state that the panel itself reads, so button and panel cannot
    // disagree.
    const {shouldHideHelpButton, openSidePanel} = useSidePanel();

    // Stands below all the hooks, since React needs them to run in the same order on each render,
    // hidden or not.
    if (shouldHideHelpButton) {
        return null;
    }
    return (
        <Tooltip text={translate('helpPanel.openHelp')}>
            <PressableWithoutFeedback
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={translate('helpPanel.openHelp')}
                hoverStyle={styles.buttonHoveredBG}
                onPress={openSidePanel}
                style={styles.headerIconButton}
                testID="SidePanelButton"
            >
                <Icon src={LedgerraIcons.QuestionMark} fill={theme.icon} />
            </PressableWithoutFeedback>
        </Tooltip>
    );
}
