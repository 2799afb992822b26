/*
 * Checks a choice of files and asks the user about the refused ones before the rest go to the
 * caller. `validateFiles` starts `run`, which first tells of files beyond the limit, then checks
 * the others, groups the errors and shows each group through `tell`. `tell` and the dialog meet in
 * `question`: its `answer` resolves the promise `tell` waits for. `isValidating` lets one run at a
 * time through. Unless `validationElements` is drawn, neither the PDF checks nor the dialog can
 * answer, and the run would wait on.
 */
import {useEffect, useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useFullScreenLoader} from '@/hooks/overlays/useFullScreenLoader';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {Log} from '@/libs/base/Log';
import {type CheckedFile, checkFile, type DraggedItem, getExtension, getFileValidationErrorText, isFolder} from '@/libs/ui/files';
import type {FileObject} from '@/types';
import {type Refusal, RefusalPrompt} from './RefusalPrompt';
import {usePDFChecks} from './usePDFChecks';

const ERRORS = CONST.FILE_VALIDATION_ERRORS;
const {MAX_FILE_LIMIT} = CONST.API_ATTACHMENT_VALIDATIONS;

type Question = {refusal: Refusal; isAboutReceipts: boolean; goesOn: boolean; answer: (isConfirmed: boolean) => void};

/**
 * Files refused for one error share an entry, except that several wrong types are split by
 * extension: two .exe and one .zip make two entries. A `Map` keeps the order in which the keys
 * first came.
 */
function groupRefusals(checked: readonly CheckedFile[]): Refusal[] {
    const refusals = new Map<string, Refusal>();
    for (const {file, error} of checked) {
        if (error) {
            const fileExtension = error === ERRORS.WRONG_FILE_TYPE_MULTIPLE ? getExtension(file) : undefined;
            const key = `${error} ${fileExtension}`;
            refusals.set(key, {error, fileExtension, names: [...(refusals.get(key)?.names ?? []), file.name ?? '']});
        }
    }
    return [...refusals.values()];
}

/**
 * The gate for every file that is picked, dropped, pasted or shared. It names the refused ones, a reason at a time, and hands the others on in
 * their order. Cancelling hands on none. The caller draws `validationElements`.
 */
export function useFilesValidation(onFilesValidated: (files: FileObject[], items: DraggedItem[]) => void) {
    const {translate} = useLocalize();
    const {setIsLoaderVisible} = useFullScreenLoader();
    const {findPDFError, PDFChecks} = usePDFChecks();
    const handOn = useStableCallback(onFilesValidated);
    // A ref, as a second call before the next render must already see it.
    const isValidating = useRef(false);
    const isMounted = useRef(true);
    const onHidden = useRef<() => void>(undefined);
    const [question, setQuestion] = useState<Question>();
    const [isVisible, setIsVisible] = useState(false);

    useEffect(() => {
        // Set again here because React's Strict Mode runs the cleanup and then the effect once
        // more on mount.
        isMounted.current = true;
        return () => {
            isMounted.current = false;
            // A PDF that is no longer drawn never answers.
            if (isValidating.current) {
                setIsLoaderVisible(false);
            }
        };
    }, [setIsLoaderVisible]);

    /** Whether all were confirmed. Told once the dialog has gone: a phone opens nothing while it is leaving. */
    const tell = async (refusals: readonly Refusal[], isAboutReceipts: boolean, hasOthers: boolean): Promise<boolean> => {
        let isConfirmed = true;
        for (const refusal of refusals) {
            // With two refusals and no good files the first says continue and the second close;
            // with good files left even the last can still be cancelled.
            const goesOn = hasOthers || refusal !== refusals.at(-1);
            setIsVisible(true);
            // Waits for a button of the dialog, which stays visible while the next refusal takes
            // its place.
            isConfirmed = await new Promise<boolean>((answer) => setQuestion({refusal, isAboutReceipts, goesOn, answer}));
            if (!isConfirmed) {
                break;
            }
        }
        // `onHidden` is set before the dialog is told to leave, so its `onModalHide` finds
        // something to resolve.
        await new Promise<void>((resolve) => {
            onHidden.current = resolve;
            setIsVisible(false);
        });
        return isConfirmed;
    };

    const run = async (given: readonly FileObject[], items: readonly DraggedItem[], isValidatingReceipts: boolean) => {
        // Before anything is waited for: afterwards a drop tells nothing any more.
        const areFolders = given.map((_, index) => isFolder(items[index]));
        const names = given.slice(MAX_FILE_LIMIT).map(({name = ''}) => name);
        if (names.length > 0 && !(await tell([{error: ERRORS.MAX_FILE_LIMIT_EXCEEDED, names}], isValidatingReceipts, true))) {
            return;
        }

        const options = {isValidatingReceipts, isValidatingMultipleFiles: given.length > 1};
        const check = async (file: FileObject, index: number): Promise<CheckedFile> =>
            areFolders[index]
                ? {file, error: ERRORS.FOLDER_NOT_ALLOWED}
                : checkFile(file, options, {findPDFError, onLongWork: () => setIsLoaderVisible(isMounted.current)});
        // `Promise.all` keeps the order of the choice, which the indexes below rely on.
        const checked = await Promise.all(given.slice(0, MAX_FILE_LIMIT).map(check));
        setIsLoaderVisible(false);

        const files = checked.filter(({error}) => !error).map(({file}) => file);
        const refusals = groupRefusals(checked);
        const isWanted = refusals.length === 0 || (await tell(refusals, isValidatingReceipts, files.length > 0));
        if (isWanted && files.length > 0 && isMounted.current) {
            // Items belong to files by index. If the second of three files is refused, items 0 and
            // 2 go along; those beyond the limit have no place in `checked` and drop out.
            const itemsOfFiles = items.filter((_, index) => index < checked.length && !checked[index]?.error);
            handOn(files, itemsOfFiles);
        }
    };

    /** Whether the files were taken: one choice is checked at a time. */
    const validateFiles = (files: readonly FileObject[], items: readonly DraggedItem[] = [], options?: {isValidatingReceipts?: boolean}): boolean => {
        if (isValidating.current) {
            Log.warn('Files are already being validated. Please wait for the current validation to complete before calling `validateFiles` again.');
            return false;
        }
        // An empty choice counts as taken but starts nothing.
        if (files.length > 0) {
            isValidating.current = true;
            // `finally` opens the gate again after a cancel or an error too.
            run(files, items, options?.isValidatingReceipts ?? true).finally(() => {
                isValidating.current = false;
            });
        }
        return true;
    };

    const texts =
        question && getFileValidationErrorText(translate, question.refusal.error, {fileType: question.refusal.fileExtension}, question.isAboutReceipts);
    // `question` outlives its answer, so the dialog keeps its text while it closes.
    const ErrorModal = !!question && !!texts && (
        <ConfirmModal
            isVisible={isVisible}
            title={texts.title}
            prompt={<RefusalPrompt refusal={question.refusal} reason={texts.reason} />}
            confirmText={translate(question.goesOn ? 'common.continue' : 'common.close')}
            cancelText={translate('common.cancel')}
            shouldShowCancelButton={question.goesOn}
            onConfirm={() => question.answer(true)}
            onCancel={() => question.answer(false)}
            onModalHide={() => onHidden.current?.()}
        />
    );

    const validationElements = (
        <>
            {PDFChecks}
            {ErrorModal}
        </>
    );
    return {validateFiles, validationElements};
}
