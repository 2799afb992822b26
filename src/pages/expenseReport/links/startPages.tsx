import {useEffect} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {ReportHeaderSkeletonView} from '@/components/chat/header/ReportHeaderSkeletonView';
import {ReportActionsSkeletonView} from '@/components/chat/list/ReportActionsSkeletonView';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useIsFirstLoad} from '@/hooks/app/useIsFirstLoad';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {confirmReadyToOpenApp} from '@/libs/actions/App';
import {type IOUType, startMoneyRequest} from '@/libs/actions/IOU';
import {interceptAnonymousUser} from '@/libs/actions/Session';
import {findSelfDMReportID, generateReportID} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';

/** Stands for a moment where a link has led, then leaves the history and opens the flow. */
function StartExpensePage({testID, iouType, findReportID}: {testID: string; iouType: IOUType; findReportID: () => string}) {
    const styles = useThemeStyles();
    const isFocused = useIsScreenFocused();
    // The personal space may be among what is on its way.
    const isFirstLoad = useIsFirstLoad();

    // When the app starts here, no inbox says that a first screen is ready.
    useEffect(() => confirmReadyToOpenApp(), []);
    useEffect(() => {
        let hasLeft = false;
        if (isFocused && !isFirstLoad) {
            interceptAnonymousUser(async () => {
                await Navigation.isNavigationReady();
                if (!hasLeft) {
                    Navigation.goBack();
                    startMoneyRequest(iouType, findReportID());
                }
            });
        }
        return () => {
            hasLeft = true;
        };
    }, [isFocused, isFirstLoad, iouType, findReportID]);

    return (
        <ScreenWrapper testID={testID}>
            <View style={styles.borderBottom}>
                <ReportHeaderSkeletonView onBackButtonPress={() => Navigation.goBack()} />
            </View>
            {isFirstLoad ? <FullScreenLoadingIndicator style={[styles.flex1, styles.pRelative]} /> : <ReportActionsSkeletonView />}
        </ScreenWrapper>
    );
}

const findPersonalSpaceID = () => findSelfDMReportID() ?? generateReportID();

export function SubmitExpensePage() {
    return <StartExpensePage testID="SubmitExpensePage" iouType={CONST.IOU.TYPE.SUBMIT} findReportID={generateReportID} />;
}

export function TrackExpensePage() {
    return <StartExpensePage testID="TrackExpensePage" iouType={CONST.IOU.TYPE.TRACK} findReportID={findPersonalSpaceID} />;
}
