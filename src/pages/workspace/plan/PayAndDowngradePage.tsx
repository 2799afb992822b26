import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useFullAccess} from '@/hooks/account/useFullAccess';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {describeDeletion} from '@/hooks/workspace/describeDeletion';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {clearBillingReceiptDetailsErrors, payAndDowngrade} from '@/libs/actions/Policy/plan';
import {getOwnedPaidPolicies} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getAllPolicies} from '@/libs/records/policies';
import {formatWithUTCTimeZone} from '@/libs/text/DateUtils';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';

type BillLine = {label: string; value: string; isTotal: boolean};

function BillRow({label, value, isTotal}: BillLine) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.flexRow, styles.justifyContentBetween, styles.gap3, styles.pv2]}>
            <Text style={[styles.flexShrink1, isTotal && styles.textStrong]}>{label}</Text>
            <Text style={[styles.textTabular, isTotal && styles.textStrong]}>{value}</Text>
        </View>
    );
}

/** The last bill of somebody who deletes their last workspace. Paying it deletes the workspace. */
export function PayAndDowngradePage({route}: {route: {params?: {backTo?: string}}}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const hasFullAccess = useFullAccess();
    const [bill] = useKorundWithSnapshot(KORUNDKEYS.BILLING_RECEIPT_DETAILS);
    const [isDue] = useKorundWithSnapshot(KORUNDKEYS.SHOULD_BILL_WHEN_DOWNGRADING);
    const losses = useComputed(() => {
        // Others may still wait to be made or deleted.
        const policy = getOwnedPaidPolicies(getAllPolicies(), getCurrentUserAccountID()).find(({pendingAction}) => !pendingAction);
        return policy && describeDeletion(policy, translate);
    }, [translate]);
    const [isPaying, setIsPaying] = useState(false);
    const {billingMonth = '', errors, formattedAmount = '', isLoading = false, receipts = []} = bill ?? {};
    const lines = [
        ...receipts.map(({description, formattedAmount: value}): BillLine => ({label: description, value, isTotal: false})),
        {label: translate('common.total'), value: formattedAmount, isTotal: true},
    ];
    useEffect(() => clearBillingReceiptDetailsErrors, []);

    const pay = () => {
        if (!isPaying && hasFullAccess()) {
            setIsPaying(true);
            payAndDowngrade();
        }
    };
    const finish = useStableCallback(() => {
        setIsPaying(false);
        if (isEmptyObject(errors)) {
            Navigation.dismissModal({callback: () => Navigation.goBack(ROUTES.WORKSPACES_LIST.getRoute())});
        }
    });
    useEffect(() => {
        if (isPaying && !isLoading) {
            finish();
        }
    }, [isPaying, isLoading, finish]);

    return (
        <PanelPage
            testID="PayAndDowngradePage"
            title={translate('workspace.payAndDowngrade.title')}
            backTo={route.params?.backTo}
            isAllowed={(!!isDue && receipts.length > 0) || isPaying}
            needsConnection
        >
            <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.gap4]}>
                <Text role={CONST.ROLE.HEADER} aria-level={2} style={styles.textHeadlineH1}>
                    {translate('workspace.payAndDowngrade.headline')}
                </Text>
                <RenderHTML html={translate('workspace.payAndDowngrade.description1', {formattedAmount})} />
                <View>
                    <Text>{translate('workspace.payAndDowngrade.description2', formatWithUTCTimeZone(`${billingMonth}-01`, CONST.DATE.MONTH_FORMAT))}</Text>
                    {lines.map((line) => (
                        <BillRow key={line.label} {...line} />
                    ))}
                </View>
                <Text style={styles.textStrong}>{translate('workspace.payAndDowngrade.subscription')}</Text>
                <Text>{losses}</Text>
            </ScrollView>
            <FixedFooter style={styles.pt3}>
                <ErrorMessageRow errors={errors} errorRowStyles={styles.pb3} onDismiss={clearBillingReceiptDetailsErrors} />
                <Button danger large text={translate('workspace.payAndDowngrade.title')} isLoading={isLoading || isPaying} onPress={pay} />
            </FixedFooter>
        </PanelPage>
    );
}
