/*
 * Puts a sentence in front of a link named after the current accounting connection, with a spinner
 * beside it while that connection is at work. The link opens the workspace's accounting page.
 */
import {View} from 'react-native';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {SentenceWithLink} from '@/components/workspace/SentenceWithLink';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {isConnectionInProgress} from '@/libs/actions/connections';
import {getCurrentConnectionName} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';

/** Says that the entries of a page come from the accounting system, and leads there. */
export function ImportedNote({policy, text}: {policy: Policy; text: string}) {
    const styles = useThemeStyles();
    // Subscribed to, so that the spinner comes and goes as the progress in the store changes. The
    // policy is still needed next to it to judge whether a connection is in progress.
    const [progress] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.POLICY_CONNECTION_SYNC_PROGRESS, policy.id));
    // The sentence may shrink, so a long one wraps and leaves room for the spinner in the same
    // row.
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2]}>
            <View style={styles.flexShrink1}>
                <SentenceWithLink
                    text={text}
                    link={getCurrentConnectionName(policy) ?? ''}
                    onPress={() => Navigation.navigate(ROUTES.POLICY_ACCOUNTING.getRoute(policy.id))}
                />
            </View>
            {isConnectionInProgress(progress, policy) && <ActivityIndicator />}
        </View>
    );
}
