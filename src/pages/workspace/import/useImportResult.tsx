import {type ReactNode, useEffect, useState} from 'react';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {clearImportedSpreadsheet, dismissImportResult} from '@/libs/actions/ImportSpreadsheet';
import {Navigation} from '@/libs/Navigation';
import {ImportSpreadsheetConfirmModal} from './ImportSpreadsheetConfirmModal';

/** Forgets the sheet as soon as the page has gone that was marked as closing. */
export function useCloseImportPage(): {isClosing: boolean; setIsClosing: (isClosing: boolean) => void} {
    const [isClosing, setIsClosing] = useState(false);
    useEffect(() => (isClosing ? clearImportedSpreadsheet : undefined), [isClosing]);
    return {isClosing, setIsClosing};
}

type ImportResult = {
    isImporting: boolean;
    setIsImporting: (isImporting: boolean) => void;
    /** Tells how the import has ended. Its button leads to the list. */
    resultDialog: ReactNode;
};

/** The end of an import, for the page that has sent it. */
export function useImportResult(listRoute: string): ImportResult {
    const isFocused = useIsScreenFocused();
    const [isImporting, setIsImporting] = useState(false);
    const {isClosing, setIsClosing} = useCloseImportPage();
    const [result] = useKorund(KORUNDKEYS.IMPORTED_SPREADSHEET, {
        selector: (spreadsheet) => {
            const isOfThisSheet = spreadsheet?.finishedImportID === spreadsheet?.importID;
            return spreadsheet?.shouldFinalModalBeOpened ? {isOfThisSheet} : undefined;
        },
    });
    const close = () => {
        if (!result?.isOfThisSheet) {
            // The answer to an earlier import. The sheet of this page still waits.
            dismissImportResult();
            return;
        }
        setIsClosing(true);
        setIsImporting(false);
    };
    const resultDialog = (
        <ImportSpreadsheetConfirmModal
            isVisible={!!result && !isClosing && isFocused}
            closeImportPageAndModal={close}
            onModalHide={() => isClosing && Navigation.goBack(listRoute)}
        />
    );
    return {isImporting, setIsImporting, resultDialog};
}
