/*
 * Loads the PDF library and one document for a React component. The hook's effect starts a load
 * for each pair of address and password, measures the first page, and keeps both the document and
 * its proportions in state. Callbacks hear how a load ended only while that load is still the
 * current one.
 */
import type {PDFDocumentLoadingTask, PDFDocumentProxy} from 'pdfjs-dist';
import {useEffect, useEffectEvent, useState} from 'react';
import type {PDFDocumentProps} from './types';

/** `ratio` is the first page's height by its width. */
export type PDFFile = {pages: PDFDocumentProxy; ratio: number};

async function startLoading(url: string, password: string | undefined): Promise<PDFDocumentLoadingTask> {
    const {getDocument, GlobalWorkerOptions, version} = await import('pdfjs-dist/legacy/build/pdf.mjs');
    // Put there by scripts/lib/copyPDFFiles.cjs.
    const folder = `${location.origin}/vendor/pdf-${version}/`;
    GlobalWorkerOptions.workerSrc = `${folder}worker.js`;
    // The task is returned rather than its promise, because the cleanup needs `destroy` even
    // before the document is open.
    return getDocument({url, password, wasmUrl: `${folder}wasm/`, standardFontDataUrl: `${folder}standard_fonts/`, cMapUrl: `${folder}cmaps/`});
}

/** Opens a PDF, and frees its worker when it is no longer shown. */
export function usePDFFile({url, password, onLoad, onPassword, onError}: PDFDocumentProps): PDFFile | undefined {
    const [file, setFile] = useState<PDFFile>();
    // As effect events, the callbacks can change with every render without loading the file again.
    const succeed = useEffectEvent(() => onLoad?.());
    const fail = useEffectEvent((error: unknown) => (error instanceof Error && error.name === 'PasswordException' ? onPassword?.() : onError?.()));

    useEffect(() => {
        let isWanted = true;
        const loading = startLoading(url, password);
        loading
            .then(async (task) => {
                const pages = await task.promise;
                // At scale 1, a page 595 wide and 842 high gives a ratio of about 1.42.
                const {width, height} = (await pages.getPage(1)).getViewport({scale: 1});
                if (isWanted) {
                    setFile({pages, ratio: height / width});
                    succeed();
                }
            })
            .catch((error: unknown) => isWanted && fail(error));
        return () => {
            // The flag goes down before the task is destroyed, so a load that breaks off because
            // of it reports no error.
            isWanted = false;
            setFile(undefined);
            loading.then((task) => task.destroy()).catch(() => {});
        };
    }, [url, password]);
    return file;
}
