import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {registerNetworkHandlers} from '@/libs/network/handlers';
import {followEditsOfDeleted} from './editsOfDeleted';
import {forgetLostResults} from './forgetLostResults';
import {removeGoneThread} from './goneThreads';
import {shouldShowReportActionNotification, showReportActionNotification} from './notifications';
import {settlePendingMembers} from './pendingMembers';
import {handlePreexistingReport, prepareKorundDataForCleanUpOptimisticParticipants} from './preexistingReport';
import {keepWordsOfLostChats} from './unsentWords';

/** What the chats do of their own accord when the server tells something. Called once, after the store is open. */
export function connectReports(): void {
    registerNetworkHandlers({
        keepWordsOfLostChats,
        prepareKorundDataForCleanUpOptimisticParticipants,
        shouldShowReportActionNotification,
        showReportActionNotification,
    });
    Korund.connectWithoutView({
        key: KORUNDKEYS.COLLECTION.REPORT,
        callback: (report) => {
            handlePreexistingReport(report);
            removeGoneThread(report);
        },
    });
    Korund.connectWithoutView({key: KORUNDKEYS.COLLECTION.REPORT_METADATA, callback: settlePendingMembers});
    followEditsOfDeleted();
    forgetLostResults();
}
