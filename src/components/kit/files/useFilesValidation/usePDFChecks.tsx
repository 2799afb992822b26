import {useState} from 'react';
import {Platform, View} from 'react-native';
import {CONST} from '@/CONST';
import {useNetwork} from '@/hooks/store/useNetwork';
import type {FileValidationError} from '@/libs/ui/files';
import {PDFDocument} from '@/platform/pdf';

const {FILE_CORRUPTED, PROTECTED_FILE} = CONST.FILE_VALIDATION_ERRORS;

const UNSEEN = {position: 'absolute', width: 40, height: 40, opacity: 0, pointerEvents: 'none'} as const;

type Check = {id: number; uri: string; resolve: (error: FileValidationError | undefined) => void};

let lastID = 0;

/** Only a phone's view can say whether a PDF opens, so each is drawn unseen. One after the other: each takes a worker. */
export function usePDFChecks() {
    const {isOffline} = useNetwork();
    const [checks, setChecks] = useState<readonly Check[]>([]);
    const [check] = checks;

    const findPDFError = (uri: string) =>
        new Promise<FileValidationError | undefined>((resolve) => {
            lastID += 1;
            const added = {id: lastID, uri, resolve};
            setChecks((waiting) => [...waiting, added]);
        });

    const finishWith = (error?: FileValidationError) => () => {
        check?.resolve(error);
        setChecks((waiting) => waiting.filter((other) => other !== check));
    };

    // Offline a browser may be unable to fetch its reader, which says nothing against the file.
    const isReaderAtHand = Platform.OS !== 'web' || !isOffline;
    const PDFChecks = !!check && (
        <View key={check.id} aria-hidden style={UNSEEN}>
            <PDFDocument
                url={check.uri}
                name=""
                isThumbnail
                onLoad={finishWith()}
                onPassword={finishWith(PROTECTED_FILE)}
                onError={finishWith(isReaderAtHand ? FILE_CORRUPTED : undefined)}
            />
        </View>
    );
    return {findPDFError, PDFChecks};
}
