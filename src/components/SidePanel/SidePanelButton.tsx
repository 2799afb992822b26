import {CONST} from '@/CONST';
import {Icon} from '@/components/Icon';
import {PressableWithoutFeedback} from '@/components/Pressable';
import {Tooltip} from '@/components/Tooltip';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/useLazyAsset';
import {useLocalize} from '@/hooks/useLocalize';
import {useSidePanel} from '@/hooks/useSidePanel';
import {useTheme} from '@/hooks/useTheme';
import {useThemeStyles} from '@/hooks/useThemeStyles';

const ICONS = ['QuestionMark'] as const;

/** Opens the help panel. It is away while the panel is there. */
export function SidePanelButton() {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldHideHelpButton, openSidePanel} = useSidePanel();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);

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
                <Icon src={icons.QuestionMark} fill={theme.icon} />
            </PressableWithoutFeedback>
        </Tooltip>
    );
}
