/*
 * Shows the outcome that an import has left in the stored spreadsheet, translated from its keys.
 * The texts are copied into state while the dialog is visible, and the dialog shows the copy, so
 * clearing the record doesn't empty it as it closes.
 */
import {useState} from 'react';
import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import type {Translate, TranslationKey} from '@/languages';

type ImportSpreadsheetConfirmModalProps = {
    isVisible: boolean;
    /**
     * Runs on confirming and on cancelling alike, as there is nothing to decide.
     */
    closeImportPageAndModal: () => void;
    onModalHide?: () => void;
    shouldHandleNavigationBack?: boolean;
};

/** Keys come from the record, where they are plain texts. */
const translateStored = (translate: Translate, key: string | undefined, parameters?: object) =>
    key ? (translate as (key: TranslationKey, parameters?: object) => string)(key as TranslationKey, parameters) : '';

/** Tells how an import has ended. */
export function ImportSpreadsheetConfirmModal({
    isVisible,
    closeImportPageAndModal,
    onModalHide,
    shouldHandleNavigationBack = true,
}: ImportSpreadsheetConfirmModalProps) {
    const {translate} = useLocalize();
    const [result] = useKorund(KORUNDKEYS.IMPORTED_SPREADSHEET, {selector: (spreadsheet) => spreadsheet?.importFinalModal});
    // The record may be cleared while the dialog leaves
    const [shown, setShown] = useState({title: '', prompt: ''});
    const title = translateStored(translate, result?.titleKey);
    const prompt = translateStored(translate, result?.promptKey, result?.promptKeyParams);
    // Setting state while rendering makes React render again at once, without an effect. The
    // comparison ends this: after the copy both texts are equal and nothing more is set. When the
    // record is gone, `result` is undefined and the last texts stay.
    if (isVisible && result && (title !== shown.title || prompt !== shown.prompt)) {
        setShown({title, prompt});
    }
    return (
        <ConfirmModal
            isVisible={isVisible}
            title={shown.title}
            prompt={shown.prompt}
            confirmText={translate('common.buttonConfirm')}
            shouldShowCancelButton={false}
            onConfirm={closeImportPageAndModal}
            onCancel={closeImportPageAndModal}
            onModalHide={onModalHide}
            shouldHandleNavigationBack={shouldHandleNavigationBack}
        />
    );
}
