import {CONST} from '@/CONST';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getFlowTitle, type StepRouteProps} from '../frame';
import {StartPage} from './StartPage';
import {isTabOffered, START_TABS} from './tabs';

export function IOURequestStartPage({route}: StepRouteProps) {
    const {translate} = useLocalize();
    const {iouType, reportID} = route.params;
    const offered = useComputed(() => START_TABS.map(({name}) => isTabOffered(name, iouType, reportID)), [iouType, reportID]);
    const {isOffline} = useNetwork();
    const isFirstLoad = useComputed(() => !Korund.get(KORUNDKEYS.HAS_LOADED_APP) && Korund.get(KORUNDKEYS.IS_LOADING_APP) !== false, []);
    // Right after signing in the workspaces are on their way, and the address of a tab that they bring would lead to the first one.
    if (isFirstLoad && !isOffline) {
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
