/*
 * Shows up to three independent notices for one card feed: a broken connection, failed card
 * assignments and an error of the feed itself. Connection and feed errors come from a hook and the
 * feed's record, the failed assignments from the store. The last two can be dismissed, which
 * clears them by domain and feed name, while a broken connection offers a reconnect button
 * instead. With nothing to report it renders nothing.
 */
import {View} from 'react-native';
import {Button} from '@/components/kit/buttons/Button';
import {DotIndicatorMessage} from '@/components/kit/status/DotIndicatorMessage';
import {MessagesRow} from '@/components/kit/status/MessagesRow';
import {useOwnerAccess} from '@/hooks/account/useOwnerAccess';
import {useCompanyCardFeedErrors} from '@/hooks/cards/useCompanyCardFeedErrors';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {clearFailedCardAssignments, clearFeedErrors} from '@/libs/actions/Card';
import {isSelectedFeedExpired} from '@/libs/model/CardUtils';
import {getDisplayNameOrDefault} from '@/libs/model/PersonalDetailsUtils';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import type {CombinedCardFeed, Policy} from '@/types';
import {reconnectFeed} from './connection/reconnectFeed';

/** What is wrong with a feed, and the way out. */
export function FeedProblems({policy, feedKey, feed}: {policy: Policy; feedKey: string; feed: CombinedCardFeed}) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const hasOwnerAccess = useOwnerAccess();
    // The feed's name and its `feedKey` are different identifiers: the key serves the error hook
    // and the reconnection, the name with the domain serves the store and the clearing actions.
    const {domainID, feed: feedName} = feed;
    const {hasFeedError, isFeedConnectionBroken} = useCompanyCardFeedErrors({policyID: policy.id, feedName: feedKey});
    // For domain 12 and feed name x the member looked up is `12_x`.
    const [failures] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.FAILED_COMPANY_CARDS_ASSIGNMENTS, `${domainID}_${feedName}`));
    // Missing failures count as zero, so an absent record looks the same as an empty one.
    const failureCount = Object.keys(failures ?? {}).length;
    // Names the cardholders who are not among the workspace's employees. Failures without a
    // cardholder login, or whose login is an employee's, add nothing here but still count above:
    // three failures with one outsider give a count of 3 and one name.
    const strangers = Object.values(failures ?? {}).flatMap(({cardholder}) =>
        cardholder?.login && !policy.employeeList?.[cardholder.login] ? formatPhoneNumber(getDisplayNameOrDefault(cardholder, cardholder.login)) : [],
    );
    // Either sign is enough: the hook's report or an expired feed record.
    const isBroken = isFeedConnectionBroken || isSelectedFeedExpired(feed);
    // `strangers` needs no test of its own, since it is drawn from the same failures and is empty
    // when their count is zero.
    if (!isBroken && !hasFeedError && failureCount === 0) {
        return null;
    }
    // Message keys contain the name, so two outsiders with the same display name share one line.
    return (
        <View style={[styles.ph5, styles.pb3, styles.gap2]}>
            {isBroken && (
                <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3]}>
                    <DotIndicatorMessage type="error" messages={{broken: translate('workspace.companyCards.brokenConnection')}} style={styles.flex1} />
                    <Button
                        small
                        success
                        text={translate('workspace.companyCards.reconnect')}
                        onPress={() => hasOwnerAccess() && reconnectFeed(policy, feedKey)}
                    />
                </View>
            )}
            {failureCount > 0 && (
                <MessagesRow
                    type="error"
                    messages={{
                        failed: translate('workspace.companyCards.failedAssignments', {count: failureCount}),
                        ...Object.fromEntries(strangers.map((name) => [`left ${name}`, translate('workspace.card.issueNewCard.holderLeft', name)])),
                    }}
                    onDismiss={() => clearFailedCardAssignments(domainID, feedName)}
                />
            )}
            {hasFeedError && <MessagesRow type="error" messages={{feed: getLatestErrorMessage(feed)}} onDismiss={() => clearFeedErrors(domainID, feedName)} />}
        </View>
    );
}
