/** What each step of a set-up in another currency gets. */
export type NonUSDStepProps = {
    policyID: string;
    policyCurrency: string | undefined;
    stepNames: readonly string[];
    isComingFromLedgerraCard: boolean;
    onBackButtonPress: () => void;
    onSubmit: () => void;
};
