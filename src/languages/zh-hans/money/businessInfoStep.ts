/*
 * Gives the Chinese texts for describing a business when its bank account is set up. The tax
 * number texts vary by country: each hands its five wordings to chooseByCountry, which picks one,
 * so label, question and error name the same number for the same country. The remaining texts are
 * fixed or insert a currency.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/** Which number a business has to give depends on its country. */
function chooseByCountry(country: string, names: {US: string; CA: string; GB: string; AU: string; other: string}): string {
    // The match is exact, against the codes in CONST.COUNTRY. An unknown, empty or differently
    // cased code lands in default, and the callers here fill other with the EU VAT number wording.
    switch (country) {
        case CONST.COUNTRY.US:
            return names.US;
        case CONST.COUNTRY.CA:
            return names.CA;
        case CONST.COUNTRY.GB:
            return names.GB;
        case CONST.COUNTRY.AU:
            return names.AU;
        default:
            return names.other;
    }
}

export const businessInfoStep: TranslationTable['businessInfoStep'] = {
    annualVolume: '年付款总额',
    applicantType: '法律形式',
    averageReimbursement: '平均报销金额',
    businessCategory: '企业类别',
    businessInfoTitle: '企业信息',
    businessAddress: '企业地址',
    businessType: '企业类型',
    businessName: '企业法定名称',
    companyWebsite: '企业网站',
    confirmationEmail: '接收确认信息的电子邮箱',
    confirmCompanyIsNot: '我确认此公司未列入',
    enterTheNameOfYourBusiness: '您的企业名称是？',
    enterYourCompanyAddress: '您的企业地址是？',
    enterYourCompanyPhoneNumber: '您的企业电话号码是？',
    enterYourCompanyTaxIdNumber: '您的企业税号是？',
    enterYourCompanyWebsite: '您的企业网站是？',
    error: {
        registrationNumber: '请提供有效的注册号',
        // The GB code, for example, gives the VRN message here, the label VRN in the outer
        // taxIDEIN and the VRN question in whatsTheBusinessTaxIDEIN.
        taxIDEIN: (country) =>
            chooseByCountry(country, {
                US: '请输入有效的雇主识别号码 (EIN)',
                CA: '请提供有效的商业号码（BN）',
                GB: '请输入有效的增值税注册号 (VRN)',
                AU: '请提供一个有效的澳大利亚商业号码（ABN）',
                other: '请提供有效的欧盟增值税号',
            }),
    },
    // Takes the currency as a bare argument, not in an object, and inserts it unchanged: USD gives
    // 支付多少 USD.
    howMuchInAYear: (currency) => `您的企业每年将从此账户支付多少 ${currency}？`,
    howMuchIsAReimbursement: (currency) => `平均每笔报销是多少 ${currency}？`,
    incorporationCountry: '成立国家/地区',
    incorporationDate: '成立日期',
    incorporationState: '成立州',
    incorporationType: {
        LLC: '有限责任公司',
        CORPORATION: '股份公司',
        PARTNERSHIP: '合伙企业',
        COOPERATIVE: '合作社',
        SOLE_PROPRIETORSHIP: '个人独资企业',
        OTHER: '其他',
    },
    industry: '行业',
    legalBusinessName: '企业法定名称',
    listOfRestrictedBusinesses: '受限企业名单',
    pleaseSelectTheStateYourCompanyWasIncorporatedIn: '您的企业在哪个州成立？',
    registrationNumber: '公司注册号',
    selectYourCompanyIncorporationDate: '您的企业何时成立？',
    selectYourCompanyType: '企业属于哪种类型？',
    taxIDNumber: '税号',
    taxIDHint: '税务局的信函上印有这九位数字。',
    taxIDEIN: (country) => chooseByCountry(country, {US: 'EIN', CA: 'BN', GB: 'VRN', AU: 'ABN', other: '欧盟增值税号'}),
    whatDoesYourCompanyDo: '您的企业从事什么业务？',
    whatsTheBusinessContact: '银行如何联系您的企业？',
    whatsTheBusinessName: '企业名称是什么？',
    whatsTheBusinessRegistrationNumber: '企业注册号是什么？',
    whatsTheBusinessTaxIDEIN: (country) =>
        chooseByCountry(country, {
            US: '什么是雇主识别号码（EIN）？',
            CA: '什么是商业号码（BN）？',
            GB: '增值税登记号（VRN）是什么？',
            AU: '澳大利亚商业号码（ABN）是什么？',
            other: '什么是欧盟增值税号？',
        }),
    whereWasItIncorporated: '您的企业在哪里成立？',
};
