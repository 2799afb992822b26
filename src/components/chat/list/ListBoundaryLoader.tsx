import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {StyleVariables} from '@/styles';
import {ReportActionsSkeletonView} from './ReportActionsSkeletonView';

const {HEADER, FOOTER} = CONST.LIST_COMPONENTS;

type ListBoundaryLoaderProps = {
    /** A chat is counted from its newest message: the header is the newest end, the footer the oldest. */
    type: typeof HEADER | typeof FOOTER;
    isLoadingOlderReportActions?: boolean;
    isLoadingInitialReportActions?: boolean;
    isLoadingNewerReportActions?: boolean;
    /** Of the oldest action that is loaded. */
    lastReportActionName?: string;
    hasError?: boolean;
    /** Sets a loading flag at once, or counts as not having started. */
    onRetry?: () => void;
    /** In messages. Without it the skeleton fills the screen. */
    skeletonLength?: number;
};

/** What stands at an end of the chat while more is loaded there, or could not be. */
export function ListBoundaryLoader({
    type,
    isLoadingOlderReportActions = false,
    isLoadingInitialReportActions = false,
    isLoadingNewerReportActions = false,
    lastReportActionName = '',
    hasError = false,
    onRetry,
    skeletonLength,
}: ListBoundaryLoaderProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const [isLoading, setIsLoading] = useState(false);
    if (isLoading && !isLoadingOlderReportActions && !isLoadingNewerReportActions) {
        setIsLoading(false);
    }

    if (hasError || isLoading) {
        return (
            <View style={styles.listBoundaryError}>
                <Text style={styles.listBoundaryErrorText}>{translate('listBoundary.errorMessage')}</Text>
                {!isOffline && (
                    <Button
                        small
                        text={translate('listBoundary.tryAgain')}
                        isLoading={isLoading}
                        onPress={() => {
                            onRetry?.();
                            setIsLoading(true);
                        }}
                        sentryLabel={CONST.SENTRY_LABEL.REPORT.LIST_BOUNDARY_LOADER_RETRY}
                    />
                )}
            </View>
        );
    }
    const isHistoryMissing = lastReportActionName !== CONST.REPORT.ACTIONS.TYPE.CREATED && (isLoadingInitialReportActions || isOffline);
    if (type === FOOTER && (isLoadingOlderReportActions || isHistoryMissing)) {
        return <ReportActionsSkeletonView possibleVisibleContentItems={skeletonLength} />;
    }
    if (type === HEADER && isLoadingNewerReportActions) {
        return (
            <View style={{height: StyleVariables.componentSizeSmall}} aria-hidden>
                <View style={styles.listBoundaryLoader}>
                    <ActivityIndicator />
                </View>
            </View>
        );
    }
    return null;
}
