import {BlockingView} from '@/components/kit/layout/BlockingViews';
import {useLocalize} from '@/hooks/look/useLocalize';

/** Also for somebody under whose hands the last one has gone. */
export function NoPerDiemRates() {
    const {translate} = useLocalize();
    return <BlockingView icon="FolderOpen" title={translate('perDiemSteps.noRates')} subtitle={translate('expenseChoices.askAdmin')} />;
}
