import {READ_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund';
import {read} from '@/libs/network/API';

const {WALLET_STATEMENT} = KORUNDKEYS;

/** Has a month's statement written as a file. `WALLET_STATEMENT` then holds its address under the period, such as "202612". */
export function generateStatementPDF(period: string): void {
    const isReady = [mergeUpdate(WALLET_STATEMENT, {isGenerating: false})];
    read(
        READ_COMMANDS.GET_STATEMENT_PDF,
        {period},
        {
            // After a refusal an older file must not pass for the one that was asked for.
            optimisticData: [mergeUpdate(WALLET_STATEMENT, {isGenerating: true, [period]: null})],
            successData: isReady,
            failureData: isReady,
        },
    );
}
