/*
 * Draws a round button that begins a new expense by scanning a receipt. A press first passes the
 * check for anonymous visitors and then starts the flow on a newly generated report ID.
 */
import {CONST} from '@/CONST';
import {startFlow} from '@/components/chat/startFlow';
import {Icon} from '@/components/kit/basics/Icon';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {interceptAnonymousUser} from '@/libs/actions/Session';
import {generateReportID} from '@/libs/model/ReportUtils';
import {FLOATING_BUTTON_SIZE} from './FloatingActionButton';

/**
 * The ID is generated inside the callback, so each scan begins on its own report. A value computed
 * beside the function would be shared by all presses until the next load.
 */
const scanReceipt = () => startFlow((flows) => flows.startMoneyRequest(CONST.IOU.TYPE.CREATE, generateReportID(), CONST.IOU.REQUEST_TYPE.SCAN));

/** Straight to scanning a receipt. */
export function FloatingCameraButton() {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The size comes from the large plus button, above which this one floats, so the two stay
    // equally wide. A side of 56 gives a radius of 28.
    const circle = {width: FLOATING_BUTTON_SIZE, height: FLOATING_BUTTON_SIZE, borderRadius: FLOATING_BUTTON_SIZE / 2};
    return (
        <PressableWithoutFeedback
            testID="floating-camera-button"
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={translate('quickAction.scanReceipt')}
            onPress={() => interceptAnonymousUser(scanReceipt)}
            shouldUseHapticsOnPress
            style={[circle, styles.buttonSuccess, styles.floatingShadow, styles.alignItemsCenter, styles.justifyContentCenter]}
            hoverStyle={styles.buttonSuccessHovered}
        >
            <Icon src="Camera" fill={theme.buttonSuccessText} />
        </PressableWithoutFeedback>
    );
}
