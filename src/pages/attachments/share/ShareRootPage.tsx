import {CONST} from '@/CONST';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {KorundTabNavigator, TopTab} from '@/components/kit/layout/KorundTabNavigator';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {TabSelector} from '@/components/kit/layout/TabSelector';
import {useLocalize} from '@/hooks/look/useLocalize';
import {canBeReceipt, leaveForHome} from './sharedItem';
import {TabNavigatorSkeleton} from './TabNavigatorSkeleton';
import {ShareTab, SubmitTabComponent} from './tabs';
import {useShareIntake} from './useShareIntake';

const {NAVIGATOR_ID, SHARE, SUBMIT} = CONST.TAB.SHARE;

/** Where something that another app has shared begins: it goes into a chat, or becomes an expense if it can be a receipt. */
export function ShareRootPage() {
    const {translate} = useLocalize();
    const {item, validationElements} = useShareIntake();
    return (
        <ScreenWrapper testID="ShareRootPage" shouldEnableMaxHeight>
            <HeaderWithBackButton title={translate('share.shareToLedgerra')} onBackButtonPress={leaveForHome} />
            {!item && <TabNavigatorSkeleton />}
            {!!item && !canBeReceipt(item) && <ShareTab />}
            {!!item && canBeReceipt(item) && (
                <KorundTabNavigator id={NAVIGATOR_ID} defaultSelectedTab={SHARE} tabBar={TabSelector} lazyLoadEnabled>
                    <TopTab.Screen name={SHARE}>{() => <ShareTab />}</TopTab.Screen>
                    <TopTab.Screen name={SUBMIT}>{() => <SubmitTabComponent />}</TopTab.Screen>
                </KorundTabNavigator>
            )}
            {validationElements}
        </ScreenWrapper>
    );
}
