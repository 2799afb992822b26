import {addMiddleware} from '../Request';
import {AskAgain} from './AskAgain';
import {FraudMonitoring} from './FraudMonitoring';
import {HandleUnusedOptimisticID} from './HandleUnusedOptimisticID';
import {handleDeletedAccount} from './handleDeletedAccount';
import {Logging} from './Logging';
import {Pagination} from './Pagination';
import {Reauthentication} from './Reauthentication';
import {RecheckConnection} from './RecheckConnection';
import {SaveResponseInKorund} from './SaveResponseInKorund';
import {TendaraPermission} from './TendaraPermission';

/** Each answer passes them in this order: the first stands next to the network, the last next to the caller. */
export function addMiddlewares(): void {
    addMiddleware(Logging);
    addMiddleware(RecheckConnection);
    addMiddleware(Reauthentication);
    addMiddleware(handleDeletedAccount);
    addMiddleware(TendaraPermission);
    addMiddleware(AskAgain);
    addMiddleware(HandleUnusedOptimisticID);
    addMiddleware(Pagination);
    addMiddleware(SaveResponseInKorund);
    addMiddleware(FraudMonitoring);
}
