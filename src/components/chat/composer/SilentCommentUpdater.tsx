import {useLayoutEffect} from 'react';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';

type SilentCommentUpdaterProps = {reportID: string; updateComment: (draft: string) => void};

/**
 * Hands the stored draft to the composer, and again whenever it changes. The same chat may be open on another screen or in another window,
 * and what was sent there must not stay behind here.
 */
export function SilentCommentUpdater({reportID, updateComment}: SilentCommentUpdaterProps) {
    const key = memberKey(KORUNDKEYS.COLLECTION.REPORT_DRAFT_COMMENT, reportID);
    const [draft, {status}] = useKorundWithSnapshot(key);

    // biome-ignore lint/correctness/useExhaustiveDependencies: what was drawn may be a key behind, so it only tells when to ask the store
    useLayoutEffect(() => {
        if (status === 'loaded') {
            updateComment(Korund.get(key) ?? '');
        }
    }, [key, draft, status]);
    return null;
}
