import type {ReactNode} from 'react';
import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {CustomStylesForChildrenProvider} from '@/components/kit/status/CustomStylesForChildrenProvider';
import type {Messages} from '@/components/kit/status/DotIndicatorMessage';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import type {PendingAction} from '@/types';

export type OfflineWithFeedbackProps = {
    children?: ReactNode;
    /** The change of the record that the server has not confirmed yet. */
    pendingAction?: PendingAction | null;
    errors?: Messages | null;
    /** Clears the errors in the store. Without it they cannot be dismissed. */
    onClose?: () => void;
    dismissError?: () => void;

    shouldShowErrorMessages?: boolean;
    shouldDisplayErrorAbove?: boolean;
    errorRowStyles?: StyleProp<ViewStyle>;
    errorRowTextStyles?: StyleProp<TextStyle>;

    /** False: what is being deleted stays in sight until it is gone. */
    shouldHideOnDelete?: boolean;
    shouldDisableStrikeThrough?: boolean;
    shouldDisableOpacity?: boolean;
    shouldForceOpacity?: boolean;
    /** Overlapping parts of the content fade as one picture. */
    needsOffscreenAlphaCompositing?: boolean;

    style?: StyleProp<ViewStyle>;
    contentContainerStyle?: StyleProp<ViewStyle>;
};

/** Takes off the line that comes from further out. */
const UNSTRUCK: TextStyle = {};

const hasMessages = (errors: Messages | null | undefined) => Object.values(errors ?? {}).some((message) => message !== null && message !== undefined);

/**
 * Shows on a piece of content what the server makes of it. A change fades while it waits for the connection, and keeps its place and
 * says why when it was refused. With a connection it is confirmed in a moment, so nothing flickers; a deletion is gone at once.
 */
export function OfflineWithFeedback({
    children,
    pendingAction,
    errors,
    onClose,
    dismissError,
    shouldShowErrorMessages = true,
    shouldDisplayErrorAbove = false,
    errorRowStyles,
    errorRowTextStyles,
    shouldHideOnDelete = true,
    shouldDisableStrikeThrough = false,
    shouldDisableOpacity = false,
    shouldForceOpacity = false,
    needsOffscreenAlphaCompositing = false,
    style,
    contentContainerStyle,
}: OfflineWithFeedbackProps) {
    const styles = useThemeStyles();
    const {isOffline} = useNetwork();

    const hasErrors = hasMessages(errors);
    const isDeletion = pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
    const isUnsettled = !!pendingAction && (isOffline || hasErrors);
    const isHidden = isDeletion && shouldHideOnDelete && !isOffline && !hasErrors;
    const isFaded = shouldForceOpacity || (isUnsettled && !shouldDisableOpacity);
    const isStruckThrough = isDeletion && isOffline && !hasErrors;
    const ownLook = shouldDisableStrikeThrough ? UNSTRUCK : isStruckThrough ? styles.offlineFeedbackDeleted : undefined;

    const errorRow = shouldShowErrorMessages && (
        <ErrorMessageRow
            errors={errors}
            errorRowStyles={[styles.mt2, errorRowStyles]}
            errorRowTextStyles={errorRowTextStyles}
            onDismiss={onClose}
            dismissError={dismissError}
        />
    );
    return (
        <View style={style}>
            {shouldDisplayErrorAbove && errorRow}
            {!isHidden && !!children && (
                <View
                    style={[isFaded ? styles.offlineFeedbackPending : styles.offlineFeedbackDefault, contentContainerStyle]}
                    needsOffscreenAlphaCompositing={isFaded && needsOffscreenAlphaCompositing}
                >
                    <CustomStylesForChildrenProvider style={ownLook}>{children}</CustomStylesForChildrenProvider>
                </View>
            )}
            {!shouldDisplayErrorAbove && errorRow}
        </View>
    );
}
