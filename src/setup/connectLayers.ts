import {reconnectApp} from '@/libs/actions/App';
import {openLink} from '@/libs/actions/Link';
import {connectSession} from '@/libs/actions/Session';
import {closeSidePanel} from '@/libs/actions/SidePanel';
import {registerAppNavigation} from '@/libs/appNavigation';
import {getEnvironmentURL} from '@/libs/base/Environment';
import {Log} from '@/libs/base/Log';
import {clearPreservedSearchNavigatorStates, Navigation, registerNavigationServices, resetNavigationState} from '@/libs/Navigation';
import {registerNetworkHandlers} from '@/libs/network';
import {Timing} from '@/libs/services/telemetry';
import {registerLinkOpener} from '@/libs/ui/linkOpener';
import {setRouteWarningHandler} from '@/ROUTES';
import {traceReportOpening} from './traceReportOpening';

/** Hands down what lower layers ask of higher ones. Nothing is called before the store is open. */
export function connectLayers(): void {
    registerAppNavigation({...Navigation, clearPreservedSearches: clearPreservedSearchNavigatorStates, resetNavigationState});
    registerNavigationServices({traceReportOpening, closeSidePanel: () => closeSidePanel(true)});
    registerLinkOpener((url) => {
        getEnvironmentURL().then((environmentURL) => openLink(url, environmentURL));
    });
    setRouteWarningHandler((message, details) => Log.warn(message, details));
    connectSession();
    registerNetworkHandlers({
        reconnectApp,
        startTiming: Timing.start,
        endTiming: Timing.end,
    });
}
