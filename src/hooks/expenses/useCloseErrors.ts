/*
 * Builds the handler that closes errors and then gives up the receipt files they name. It gathers
 * the files first, asks if there are any, dismisses, and looks at the expenses once more before it
 * forgets a file. A refusal leaves both errors and files as they were.
 */
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {isReceiptError} from '@/libs/text/ErrorUtils';
import {forgetRefusedFile} from '@/platform/localFiles';
import type {Maybe, Transaction} from '@/types';

type AnyErrors = Maybe<Readonly<Record<string, unknown>>>;

const listUnsentFiles = (errors: AnyErrors) =>
    Object.values(errors ?? {})
        .filter(isReceiptError)
        .map(({source}) => source);

/**
 * The press that closes errors. A receipt that never went out is given up only after a question.
 *
 * @param findExpenses those that may go with the errors, although their own are shown elsewhere
 */
export function useCloseErrors(errors: AnyErrors, dismiss: () => void, findExpenses?: () => ReadonlyArray<Maybe<Transaction>>): () => Promise<void> {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    return async () => {
        // Runs once before the question and once after `dismiss`, so `findExpenses` has to read
        // the current records at each call for the second list to differ.
        const listFilesOfExpenses = () => findExpenses?.().flatMap((expense) => listUnsentFiles(expense?.errors)) ?? [];
        // Gathered before `dismiss`, which may take away the errors that name these files.
        const files = [...listUnsentFiles(errors), ...listFilesOfExpenses()];
        if (files.length > 0) {
            const answer = await showConfirmModal({
                title: translate('chatRows.dismissReceiptError'),
                prompt: translate('chatRows.dismissReceiptErrorPrompt'),
                confirmText: translate('common.dismiss'),
                cancelText: translate('common.cancel'),
                danger: true,
            });
            if (answer.action !== ModalActions.CONFIRM) {
                return;
            }
        }
        dismiss();
        // With files a and b gathered, and b still named by an expense's error after the
        // dismissal, only a is forgotten.
        const stillWanted = listFilesOfExpenses();
        // One rejected removal neither stops the others nor makes the press fail. Empty sources
        // are passed over.
        await Promise.allSettled(files.map((file) => file && !stillWanted.includes(file) && forgetRefusedFile(file)));
    };
}
