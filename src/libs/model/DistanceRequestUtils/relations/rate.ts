import {getPersonalPolicy} from '@/libs/model/PolicyUtils/relations/lookups';
import {getRateOfTransaction, type MileageRate, type RateQuery} from '../facts/rates';

/** The rate that prices an expense. Without a workspace, the user's own currency decides. */
export function getRate(query: RateQuery): MileageRate & {currency: string} {
    return getRateOfTransaction(query, query.policy?.outputCurrency ?? getPersonalPolicy()?.outputCurrency);
}
