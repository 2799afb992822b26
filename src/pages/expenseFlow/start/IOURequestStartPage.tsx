import {CONST} from '@/CONST';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useIsFirstLoad} from '@/hooks/app/useIsFirstLoad';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {getFlowTitle, type StepRouteProps} from '../frame';
import {StartPage} from './StartPage';
import {isTabOffered, START_TABS} from './tabs';

export function IOURequestStartPage({route}: StepRouteProps) {
    const {translate} = useLocalize();
    const {iouType, reportID} = route.params;
    const offered = useComputed(() => START_TABS.map(({name}) => isTabOffered(name, iouType, reportID)), [iouType, reportID]);
    // The address of a tab that the workspaces bring would lead to the first one.
    if (useIsFirstLoad()) {
        return <FullScreenLoadingIndicator />;
    }
    return (
        <StartPage
            testID="IOURequestStartPage"
            route={route}
            tabs={START_TABS.filter((_tab, index) => offered[index])}
            navigatorID={CONST.TAB.IOU_REQUEST_TYPE}
            title={translate(getFlowTitle(iouType))}
        />
    );
}
