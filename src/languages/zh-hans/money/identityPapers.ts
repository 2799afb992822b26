import type {TranslationTable} from '../../types';

/** Papers by which banks know owners and signers. */
export const identityPapers: TranslationTable['identityPapers'] = {
    addressProof: '地址证明',
    addressProofHint: '最近三个月内带有姓名和地址的账单或银行对账单',
    chooseFile: '选择文件',
    codiceFiscale: '意大利税号',
    codiceFiscaleHint: '税号卡，或意大利税务局的信函',
    copyOfID: '身份证件副本',
    copyOfIDHint: '护照、身份证或驾驶证',
    downloadedPDSAndFSG: '我已下载并阅读《产品披露声明》和《金融服务指南》',
    downloadedPDSAndFSGError: '请下载并阅读这两份文件。',
    fileLimits: '每项上传一个文件：PDF、JPG 或 PNG，不超过 5 MB。',
    missing: '请上传此文件。',
    proofOfDirectors: '董事证明',
    proofOfDirectorsHint: '列有所有董事姓名的公司登记摘录',
    proofOfOwnership: '所有权证明',
    proofOfOwnershipHint: '股权证书，或列有所有者姓名的公司登记摘录',
    uploadPapers: '请上传以下文件',
};
