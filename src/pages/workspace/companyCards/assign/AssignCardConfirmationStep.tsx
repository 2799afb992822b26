/*
 * Sums up a card assignment, lets its parts be changed and sends it off. The choices are read from
 * the assignment's shared card data; the page itself only remembers whether it has sent something
 * and whether the card turned out to be taken. Pressing the button checks the feed, then the card,
 * and only then calls the action. The page stays open, with its rows locked, while the assignment
 * is running, and an effect leaves it when the assignment is reported as finished.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {CONST} from '@/CONST';
import {CardFeedIcon} from '@/components/cards/CardFeedIcon';
import {Text} from '@/components/kit/basics/Text';
import {FormAlertWithSubmitButton} from '@/components/kit/forms/FormAlertWithSubmitButton';
import {InteractiveStepWrapper} from '@/components/kit/forms/InteractiveStepWrapper';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useCardFeeds} from '@/hooks/cards/useCardFeeds';
import {useWorkspaceAccountID} from '@/hooks/cards/useWorkspaceAccountID';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {assignWorkspaceCompanyCard, clearAssignCardStepAndData, setAssignCardStepAndData} from '@/libs/actions/Card';
import {getCompanyCardFeed, getDomainOrWorkspaceAccountID, isCardAlreadyAssigned, isSelectedFeedExpired, maskCardNumber} from '@/libs/model/CardUtils';
import {getDisplayNameOrDefault, getPersonalDetailByEmail} from '@/libs/model/PersonalDetailsUtils';
import {Navigation} from '@/libs/Navigation';
import {formatDay} from '@/libs/text/DateUtils';
import {ROUTES} from '@/ROUTES';
import type {ValueOf} from '@/types';
import {reconnectFeed} from '../connection/reconnectFeed';
import {type AssignmentStepProps, leaveAssignment, withAssignment} from './withAssignment';

/**
 * The three steps that have a row to edit them here. Another step makes edit throw.
 */
const {ASSIGNEE, CARD_NAME, TRANSACTION_START_DATE} = CONST.COMPANY_CARD.STEP;
const {FROM_BEGINNING} = CONST.COMPANY_CARD.TRANSACTION_START_DATE_OPTIONS;

/** All that was chosen. The card changes hands when the server has said so. */
function AssignCardConfirmation({policy, feed, assignment, card, place, backTo}: AssignmentStepProps) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const [feeds] = useCardFeeds(policy.id);
    const workspaceAccountID = useWorkspaceAccountID(policy.id);
    // Set by the last press of the button and shown as the alert above it.
    const [hasConflict, setHasConflict] = useState(false);
    const {cardName = '', cardNumber, dateOption, email = '', encryptedCardNumber, startDate} = card;
    const {isAssigning = false, isAssignmentFinished = false} = assignment;
    // The feed's name without what sets it apart for this workspace. It serves the card number's
    // mask, the icon and the bank name that is sent, while the full key is still needed to look up
    // the feed itself.
    const feedName = getCompanyCardFeed(feed);
    // Shows the person's name, or the email if there is none, and formats it in case it is a phone
    // number. It is computed again only when the email or the formatter changes.
    const assignee = useComputed(() => formatPhoneNumber(getDisplayNameOrDefault(getPersonalDetailByEmail(email), email)), [email, formatPhoneNumber]);

    // An answer to an earlier assignment, which somebody has left, is none to this one.
    const [isSent, setIsSent] = useState(isAssigning);
    // Both parts are needed. If the page opens with a finished flag left over and nothing running,
    // isSent starts as false and the page stays. If it opens while an assignment is running,
    // isSent starts as true, and the end of that assignment closes it.
    const isFinished = isSent && isAssignmentFinished;
    // As an effect event it sees the present policy without being a dependency, so a new policy
    // object can't run the effect again.
    const finish = useEffectEvent(() => {
        leaveAssignment(policy.id);
        clearAssignCardStepAndData();
    });
    // Runs when the flag changes, so further renders with the flag still true don't leave a second
    // time.
    useEffect(() => {
        if (isFinished) {
            finish();
        }
    }, [isFinished]);

    // The editing mark is set before any navigation, so the page that opens can already find it.
    // Each page is given the same place, which names the card being assigned.
    const edit = (step: ValueOf<typeof CONST.COMPANY_CARD.STEP>) => {
        setAssignCardStepAndData({isEditing: true});
        switch (step) {
            case ASSIGNEE:
                // The assignee page is returned to, while the other two are opened on top of this
                // one. Parameters are not compared in the search for it.
                Navigation.goBack(ROUTES.WORKSPACE_COMPANY_CARDS_ASSIGN_CARD_ASSIGNEE.getRoute(place), {compareParams: false});
                return;
            case TRANSACTION_START_DATE:
                // The navigation is put off to the microtask queue, so it starts after this
                // handler has run to its end.
                Navigation.setNavigationActionToMicrotaskQueue(() =>
                    Navigation.navigate(ROUTES.WORKSPACE_COMPANY_CARDS_ASSIGN_CARD_TRANSACTION_START_DATE.getRoute(place)),
                );
                return;
            case CARD_NAME:
                Navigation.navigate(ROUTES.WORKSPACE_COMPANY_CARDS_ASSIGN_CARD_CARD_NAME.getRoute(place));
                return;
            default:
                throw new Error(`Invalid step: ${step}`);
        }
    };
    // The order of the checks matters: an expired feed is dealt with first, and nothing is sent
    // for it. A taken card only raises the alert. The assignment goes out when neither is the
    // case.
    const assign = () => {
        if (isSelectedFeedExpired(feeds?.[feed])) {
            // The card goes along to the reconnection, so the choices made so far are at hand
            // there.
            reconnectFeed(policy, feed, card);
            return;
        }
        // The encrypted number is used only when the plain one is null or undefined. The card
        // lists are read once at the press, not subscribed to, so the check uses what the store
        // holds at that moment and the page doesn't render again for each change in them.
        const isTaken = isCardAlreadyAssigned(cardNumber ?? encryptedCardNumber, Korund.getAll(KORUNDKEYS.COLLECTION.WORKSPACE_CARDS_LIST));
        // Written on each try that gets this far, so an alert from an earlier press goes away once
        // the card is free.
        setHasConflict(isTaken);
        if (!isTaken) {
            // Marks the assignment as this page's own before the action starts, so that its end is
            // recognized. Without it the finished flag would be ignored and the page would stay
            // open.
            setIsSent(true);
            // The account depends on the feed: the helper is given both the workspace's account
            // and the feed's own data to choose from.
            const accountID = getDomainOrWorkspaceAccountID(workspaceAccountID, feeds?.[feed]);
            assignWorkspaceCompanyCard(policy, accountID, translate, feedName, {...card, cardholder: getPersonalDetailByEmail(email), bankName: feedName});
        }
    };
    // Without a date the transactions count from now. The row uses this text only if the option
    // isn't "from the beginning", which wins even when a date is stored.
    const start = startDate ? formatDay(startDate) : translate('workspace.companyCards.assignment.fromNow');
    return (
        <InteractiveStepWrapper
            wrapperID="AssignCardConfirmationStep"
            headerTitle={translate('workspace.companyCards.assignCard')}
            handleBackButtonPress={() => Navigation.goBack(backTo)}
            shouldEnableMaxHeight
        >
            <ScrollView style={styles.flex1} contentContainerStyle={styles.pb5}>
                <Text role={CONST.ROLE.HEADER} aria-level={2} style={[styles.textHeadlineLineHeightXXL, styles.ph5]}>
                    {translate('workspace.companyCards.assignment.confirmTitle')}
                </Text>
                <Text style={[styles.textSupportingNormal, styles.ph5, styles.pv3]}>{translate('workspace.companyCards.assignment.confirmText')}</Text>
                <MenuItemWithTopDescription
                    description={translate('workspace.companyCards.card.number')}
                    title={maskCardNumber(cardNumber, feedName)}
                    interactive={false}
                    shouldShowRightComponent
                    rightComponent={<CardFeedIcon selectedFeed={feedName} />}
                />
                <MenuItemWithTopDescription
                    description={translate('workspace.companyCards.assignment.assignee')}
                    title={assignee}
                    shouldShowRightIcon
                    disabled={isAssigning}
                    onPress={() => edit(ASSIGNEE)}
                />
                <MenuItemWithTopDescription
                    description={translate('workspace.companyCards.assignment.startDate')}
                    title={dateOption === FROM_BEGINNING ? translate('workspace.companyCards.assignment.fromBeginning') : start}
                    shouldShowRightIcon
                    disabled={isAssigning}
                    onPress={() => edit(TRANSACTION_START_DATE)}
                />
                <MenuItemWithTopDescription
                    description={translate('workspace.companyCards.cardName')}
                    title={cardName}
                    shouldShowRightIcon
                    disabled={isAssigning}
                    onPress={() => edit(CARD_NAME)}
                />
            </ScrollView>
            <FormAlertWithSubmitButton
                buttonText={translate('workspace.companyCards.assignCard')}
                message={translate('workspace.companyCards.cardAlreadyAssignedError')}
                isAlertVisible={hasConflict}
                isLoading={isAssigning}
                isDisabled={!email}
                containerStyles={[styles.ph5, styles.pb5]}
                onSubmit={assign}
            />
        </InteractiveStepWrapper>
    );
}

/**
 * The wrapper supplies the policy, feed, assignment, card and place, so the component above can
 * read them without checking that they exist.
 */
export const AssignCardConfirmationStepPage = withAssignment(AssignCardConfirmation);
