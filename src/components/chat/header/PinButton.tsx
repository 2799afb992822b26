/*
 * Shows the pin of a chat in its header and toggles it on press. Label, tooltip, icon colour and
 * the value given to `togglePinnedState` all derive from the `isPinned` prop, so the button holds
 * no state of its own and changes when the report does.
 */
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {togglePinnedState} from '@/libs/actions/Report';
import {callFunctionIfActionIsAllowed} from '@/libs/actions/Session';
import {LedgerraIcons} from '@/styles';
import type {Report} from '@/types';

/**
 * A report that was never pinned may lack the field, so it counts as not pinned.
 */
export function PinButton({report: {reportID, isPinned = false}}: {report: Pick<Report, 'reportID' | 'isPinned'>}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Pressed twice, it would take the pin away again.
    useSceneChange(isPinned);
    // The label names what a press will do, not how things stand: a pinned chat reads
    // `common.unPin`.
    const label = translate(isPinned ? 'common.unPin' : 'common.pin');
    return (
        <Tooltip text={label}>
            <PressableWithFeedback
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={label}
                onPress={callFunctionIfActionIsAllowed(() => togglePinnedState(reportID, isPinned))}
                hoverStyle={styles.buttonHoveredBG}
                focusStyle={styles.focusRingInset}
                style={[styles.touchableButtonImage, styles.headerIconButton]}
            >
                <Icon src={LedgerraIcons.Pin} fill={isPinned ? theme.heading : theme.icon} />
            </PressableWithFeedback>
        </Tooltip>
    );
}
