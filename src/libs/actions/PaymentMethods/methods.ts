import {READ_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundKey, type MergeInput, mergeUpdate} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import {read} from '@/libs/network/API';
import type {OfflineFeedback} from '@/types';

const {IS_LOADING_PAYMENT_METHODS} = KORUNDKEYS;

type MethodList = Record<string, OfflineFeedback>;

/** Loads the person's bank accounts, payment cards and wallet. */
export function getPaymentMethods(includePartiallySetupBankAccounts?: boolean): void {
    const isLoaded = [mergeUpdate(IS_LOADING_PAYMENT_METHODS, false)];
    read(
        READ_COMMANDS.OPEN_PAYMENTS_PAGE,
        {includePartiallySetupBankAccounts},
        {optimisticData: [mergeUpdate(IS_LOADING_PAYMENT_METHODS, true)], successData: isLoaded, failureData: isLoaded},
    );
}

/** Every list of bank accounts or cards has such entries, beside what is its own. */
const mergeEntry = <List extends MethodList>(key: KorundKey<List>, id: number | string, entry: MergeInput<OfflineFeedback> | null) =>
    Korund.merge(key, {[id]: entry} as MergeInput<List>);

/** Closes the error of a deletion that was refused: the bank account or card is there as before. */
export function clearDeletePaymentMethodError<List extends MethodList>(key: KorundKey<List>, id: number | string): void {
    mergeEntry(key, id, {pendingAction: null, errors: null});
}

/** Closes the error of an addition that was refused. The server has never had the entry, so it goes too. */
export function clearAddPaymentMethodError<List extends MethodList>(key: KorundKey<List>, id: number | string): void {
    mergeEntry(key, id, null);
}

/** Closes what the wallet page says about the wallet itself. */
export function clearWalletError(): void {
    Korund.merge(KORUNDKEYS.USER_WALLET, {errors: null});
}

/** What `KYCWallContext` holds while somebody sets up what a payment lacked. */
type WaitingWall = {current: {continueAction: () => void} | null};

/** Closes the page of a set-up, and goes on with the payment that it has interrupted. When none waits any more, it opens the route. */
export function continueSetup(waitingWall: WaitingWall, fallbackRoute: string): void {
    const wall = waitingWall.current;
    waitingWall.current = null;
    Navigation.closeRHPFlow();
    Navigation.setNavigationActionToMicrotaskQueue(() => (wall ? wall.continueAction() : Navigation.navigate(fallbackRoute)));
}
