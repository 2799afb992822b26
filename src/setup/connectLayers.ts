/*
 * Hands functions of higher layers to modules further down, which can then call them without
 * importing them. Navigation, links, route warnings, the logger, the currency list and the network
 * all get theirs in this one pass. setup calls it after startStore and before startNetwork, so the
 * handlers are registered by the time the network starts.
 */
import {setCurrencyListReader} from '@/common/currency';
import {Scrivora} from '@/common/Scrivora';
import {reconnectApp} from '@/libs/actions/App';
import {openLink} from '@/libs/actions/Link';
import {setOnboardingErrorMessage} from '@/libs/actions/Onboarding';
import {connectReports} from '@/libs/actions/Report';
import {connectSession} from '@/libs/actions/Session';
import {closeSidePanel} from '@/libs/actions/SidePanel';
import {getEnvironmentURL} from '@/libs/base/Environment';
import {Log} from '@/libs/base/Log';
import {registerNavigationServices} from '@/libs/Navigation';
import {registerNetworkHandlers} from '@/libs/network';
import {monitorFraud} from '@/libs/services/FraudProtection/monitorFraud';
import {Performance} from '@/libs/services/telemetry';
import {getListedDecimals} from '@/libs/text/CurrencyUtils';
import {registerLinkOpener} from '@/libs/ui/linkOpener';
import {setRouteWarningHandler} from '@/ROUTES';
import {traceReportOpening} from './traceReportOpening';

/** Hands down what lower layers ask of higher ones. Nothing is called before the store is open. */
export function connectLayers(): void {
    registerNavigationServices({
        traceReportOpening,
        // Wrapped so that the argument is fixed here, whatever the navigation passes.
        closeSidePanel: () => closeSidePanel(true),
        explainOnboardingHold: () => setOnboardingErrorMessage('onboarding.purpose.errorBackButton'),
    });
    registerLinkOpener((url) => {
        // The environment's address comes as a promise, so the opener returns before the link is
        // opened.
        getEnvironmentURL().then((environmentURL) => openLink(url, environmentURL));
    });
    setRouteWarningHandler((message, details) => Log.warn(message, details));
    Scrivora.setLogger(Log);
    setCurrencyListReader(getListedDecimals);
    connectSession();
    connectReports();
    registerNetworkHandlers({
        reconnectApp,
        markStart: Performance.markStart,
        markEnd: Performance.markEnd,
        monitorFraud,
    });
}
