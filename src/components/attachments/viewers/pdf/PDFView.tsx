/*
 * Loads a PDF and leads the reader through its password, if it has one. `stage` decides what is
 * seen: a spinner, the document, or the password form over the hidden document. A protected file
 * goes from 'loading' to 'locked'; a submitted password makes it 'checking' and mounts the
 * document anew, which ends in 'shown' or 'wrongPassword'. Taps and scale changes are passed on to
 * the pager, and pressed links are opened from here.
 */
import {use, useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {getSafeLink} from '@/components/kit/basics/RenderHTML';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {AttachmentPagerContext} from '@/hooks/attachments/AttachmentPagerContext';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {add as addCachedPDFPath} from '@/libs/actions/CachedPDFPaths';
import {addEncryptedAuthTokenToURL, openExternalLink} from '@/libs/actions/Link';
import {getRelativeUrl, isTravelLink, openTravelSite} from '@/libs/actions/Link/travelSite';
import {isLocalFile} from '@/libs/ui/fileAddresses';
import {PDFDocument, type PDFDocumentHandle} from '@/platform/pdf';
import {canUseTouchScreen} from '@/platform/touchScreen';
import {useZoomKeys} from '../useZoomKeys';
import {PDFPasswordForm} from './PDFPasswordForm';

type PDFViewProps = {
    url: string;
    name: string;
    isAuthTokenRequired?: boolean;
    isFocused: boolean;
    /** The message or expense with which a phone's copy of the file is deleted. */
    cacheKey?: string;
    onError: () => void;
};

/** `checking`: a password has been typed and is being tried. */
type Stage = 'loading' | 'shown' | 'locked' | 'checking' | 'wrongPassword';

/** A PDF to read. It asks for its password in place. */
export function PDFView({url, name, isAuthTokenRequired, isFocused, cacheKey, onError}: PDFViewProps) {
    const styles = useThemeStyles();
    const pager = use(AttachmentPagerContext);
    // Points to the document of the current attempt, and is empty while none is mounted.
    const pdf = useRef<PDFDocumentHandle>(null);
    // The token is added only where the file asks for it; other addresses are used as they are.
    const currentAddress = useComputed(() => (isAuthTokenRequired ? addEncryptedAuthTokenToURL(url) : url), [url, isAuthTokenRequired]);
    // Taken once: a renewed token must not throw the reader back to the first page.
    const [address] = useState(currentAddress);
    const [stage, setStage] = useState<Stage>('loading');
    // The count is the document's key, so each submit mounts a fresh one, even when the same
    // password is tried twice. That there is a password also tells a first request ('locked') from
    // a refusal ('wrongPassword').
    const [attempt, setAttempt] = useState<{count: number; password?: string}>({count: 0});
    // True for 'locked', 'checking' and 'wrongPassword' alike, so the form stays mounted during a
    // try and keeps what was typed.
    const isPasswordAsked = stage !== 'loading' && stage !== 'shown';

    // Only a document that is seen takes the keys, so a plus typed into the password field is not
    // meant for it.
    useZoomKeys((factor) => pdf.current?.zoomBy(factor), isFocused && stage === 'shown');

    // The pager counts a page that comes back as unzoomed.
    useEffect(() => {
        // Runs when the page loses focus, and also when it is first mounted beside the focused
        // one.
        if (!isFocused) {
            pdf.current?.zoomBy(0);
        }
    }, [isFocused]);

    // Reached after a plain load and after a right password. The path is remembered under cacheKey
    // only if the platform hands one over; without a key there would be nothing to delete the copy
    // by.
    const show = (path?: string) => {
        setStage('shown');
        // A local file is the person's own, and no copy.
        if (path && cacheKey && !isLocalFile(url)) {
            addCachedPDFPath(cacheKey, path);
        }
    };
    const openLink = (link: string) => {
        const safeLink = getSafeLink(link);
        // Links come from the document itself, so one that getSafeLink turns down is dropped
        // without a word.
        if (!safeLink) {
            return;
        }
        // Read at the press and not subscribed to, so a change of policy doesn't render the
        // document again.
        const policyID = Korund.get(KORUNDKEYS.NVP_ACTIVE_POLICY_ID);
        if (isTravelLink(safeLink) && policyID) {
            // If the travel site reports a problem, the link still opens as an ordinary one. The
            // same happens at once when no policy is active.
            openTravelSite(policyID, getRelativeUrl(safeLink)).then((problem) => problem && openExternalLink(safeLink));
        } else {
            openExternalLink(safeLink);
        }
    };
    return (
        <View style={styles.imageModalPDF}>
            <View aria-hidden={stage !== 'shown'} {...{inert: stage !== 'shown'}} style={[StyleSheet.absoluteFill, isPasswordAsked && styles.opacity0]}>
                <PDFDocument
                    key={attempt.count}
                    ref={pdf}
                    url={address}
                    name={name}
                    password={attempt.password}
                    isFocused={isFocused && stage === 'shown'}
                    onLoad={show}
                    onPassword={() => setStage(attempt.password ? 'wrongPassword' : 'locked')}
                    onError={onError}
                    onTap={canUseTouchScreen() ? () => pager?.onTap() : undefined}
                    onScaleChanged={(scale) => isFocused && pager?.onScaleChanged(scale)}
                    onLinkPress={openLink}
                />
            </View>
            {stage === 'loading' && (
                <View style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter]}>
                    <ActivityIndicator size="large" />
                </View>
            )}
            {isPasswordAsked && (
                <PDFPasswordForm
                    isFocused={isFocused}
                    isPasswordInvalid={stage === 'wrongPassword'}
                    shouldShowLoadingIndicator={stage === 'checking'}
                    onPasswordUpdated={() => setStage('locked')}
                    onSubmit={(password) => {
                        // Set along with the new attempt, so the button shows its loading state
                        // until the fresh document calls onLoad or onPassword.
                        setStage('checking');
                        setAttempt({count: attempt.count + 1, password});
                    }}
                />
            )}
        </View>
    );
}
