import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

/** Opens the chat with the assistant. The server names that chat when the app loads. */
export function navigateToDovettaChat(): void {
    const reportID = Korund.get(KORUNDKEYS.DOVETTA_REPORT_ID);
    // Until then there is only the assistant's own address.
    Navigation.navigate(reportID ? ROUTES.REPORT_WITH_ID.getRoute(reportID) : ROUTES.DOVETTA);
}
