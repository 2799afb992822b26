/*
 * Holds the Japanese texts for what is imported from NetSuite: departments, classes, locations,
 * customers, projects, taxes, and custom segments, records and lists. Short functions assemble
 * summaries and error messages from words the caller passes in, so those words have to be
 * translated already. Custom segments and custom records share one set of titles and prompts, but
 * the form has paired entries for them because their names and IDs are found in different places
 * in NetSuite. Each help link is split into a linked part and a remainder in parentheses, meant to
 * be read in that order.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

/** What comes from NetSuite into a workspace */
export const netsuiteImport: TranslationTable['workspace']['netsuite']['import'] = {
    departments: '部門',
    classes: 'クラス',
    locations: '場所',
    // One sentence serves every field passed in. The field follows the particle without a space,
    // so '部門' gives 'NetSuite の部門を' at the start; a Japanese noun such as the three labels above
    // fits.
    mappingDescription: ({field}) => `NetSuite の${field}を Ledgerra でどのように扱うかを選択してください。`,
    customersAndProjects: '顧客とプロジェクト',
    customersAndProjectsDescription: 'NetSuite の顧客とプロジェクトを Ledgerra でどのように扱うかを選択してください。',
    importCustomers: '顧客をインポート',
    importJobs: 'プロジェクトをインポート',
    crossSubsidiaryCustomers: 'すべての子会社の顧客',
    crossSubsidiaryCustomersDescription: 'ほかの子会社の顧客もインポートします。',
    taxesDescription: 'NetSuite から税グループをインポートします。',
    customersOrJobs: {
        customers: '顧客',
        jobs: 'プロジェクト',
        // Joins the imported kinds with 'と' and puts the import type after a comma: '顧客' and
        // 'プロジェクト' with 'タグ' give '顧客とプロジェクト、タグ'. A single kind gets no joiner. An empty list
        // would leave a leading comma, '、タグ', so the caller should only ask for this label when
        // something is imported.
        label: ({importFields, importType}) => `${importFields.join('と')}、${importType}`,
    },
    importTypes: {
        TAG: {label: 'タグ', description: '明細単位'},
        REPORT_FIELD: {label: 'レポートフィールド', description: 'レポート単位'},
        NETSUITE_DEFAULT: {label: 'NetSuite の従業員デフォルト', description: 'Ledgerra にはインポートされず、エクスポート時に適用されます'},
    },
    importCustomFields: {
        // Two types, 'タグ' and 'レポートフィールド', give 'タグとレポートフィールドとしてインポート'. Repeated types are not
        // merged, so two tags would read 'タグとタグとして…', and an empty list leaves only the ending
        // 'としてインポート'. Pass distinct types, and at least one.
        label: ({importedTypes}) => `${importedTypes.join('と')}としてインポート`,
        chooseOptionBelow: '下の選択肢から選んでください：',
        confirmTitle: 'もう一度確認しましょう',
        // The field's label becomes the object of the sentence, so '名前' gives '名前を入力してください'. The
        // labels in the fields tables below have the right form for it.
        requiredFieldError: ({fieldName}) => `${fieldName}を入力してください`,
        customSegments: {
            title: 'カスタムセグメント/レコード',
            addText: 'カスタムセグメント/レコードを追加',
            recordTitle: 'カスタムセグメント/レコード',
            emptyTitle: 'カスタムセグメントやレコードはありません',
            emptySubtitle: '追加すると、次の同期でその値がワークスペースに取り込まれます。',
            helpLink: CONST.NETSUITE_CUSTOM_SEGMENTS_HELP_URL,
            helpLinkText: '詳しい手順を見る',
            helpText: '（カスタムセグメントとレコードのインポートについて）',
            removeTitle: 'カスタムセグメント/レコードを削除',
            removePrompt: 'このカスタムセグメント/レコードを削除してもよろしいですか？その値はインポートされなくなります。',
            fields: {segmentName: '名前', internalID: '内部 ID', scriptID: 'スクリプト ID', mapping: '表示方法'},
            addForm: {
                segmentRecordType: '追加するのはカスタムセグメントですか、カスタムレコードですか？',
                segmentType: '種類',
                segmentTitle: 'カスタムセグメント',
                recordTitle: 'カスタムレコード',
                customSegmentNameTitle: 'カスタムセグメントの名前を入力してください',
                customRecordNameTitle: 'カスタムレコードの名前を入力してください',
                customSegmentNameHelp: 'NetSuite の *Customizations > Links, Records & Fields > Custom Segments* で確認できます。',
                customRecordNameHelp: 'NetSuite のグローバル検索に *Transaction Column Field* と入力すると見つかります。',
                customSegmentInternalIDTitle: '内部 ID を入力してください',
                customRecordInternalIDTitle: '内部 ID を入力してください',
                customSegmentInternalIDHelp:
                    'NetSuite の *Home > Set Preferences > Show Internal ID* で内部 ID の表示をオンにすると、カスタムセグメントの一覧に ID が表示されます。',
                customRecordInternalIDHelp:
                    'NetSuite のグローバル検索に「Transaction Line Fields」と入力し、カスタムレコードを開きます。内部 ID は左側に表示されます。',
                customSegmentScriptIDTitle: 'スクリプト ID を入力してください',
                customRecordScriptIDTitle: '取引列の ID を入力してください',
                customSegmentScriptIDHelp: `NetSuite でカスタムセグメントを開きます。

*タグ* にする場合は *Application and Sourcing > Transaction Columns* の *Field ID* を、*レポートフィールド* にする場合は *Transactions* の Field ID を使用します。`,
                customRecordScriptIDHelp: 'NetSuite の *Transaction Line Fields* でカスタムレコードを開きます。ID は「custcol」で始まります。',
                customSegmentMappingTitle: 'このカスタムセグメントを Ledgerra でどのように表示しますか？',
                customRecordMappingTitle: 'このカスタムレコードを Ledgerra でどのように表示しますか？',
            },
            errors: {
                // Names the field whose value is already taken, not the value itself: '内部 ID'
                // gives a message about a segment or record with this internal ID. One message
                // covers segments and records, so it does not tell which of the two holds the
                // value.
                uniqueFieldError: ({fieldName}) => `この${fieldName}のカスタムセグメントまたはレコードはすでに存在します`,
            },
        },
        customLists: {
            title: 'カスタムリスト',
            addText: 'カスタムリストを追加',
            recordTitle: 'カスタムリスト',
            emptyTitle: 'カスタムリストはありません',
            emptySubtitle: '追加すると、次の同期でその値がワークスペースに取り込まれます。',
            helpLink: CONST.NETSUITE_CUSTOM_LISTS_HELP_URL,
            helpLinkText: '詳しい手順を見る',
            helpText: '（カスタムリストのインポートについて）',
            removeTitle: 'カスタムリストを削除',
            removePrompt: 'このカスタムリストを削除してもよろしいですか？その値はインポートされなくなります。',
            fields: {listName: '名前', internalID: '内部 ID', transactionFieldID: '取引フィールド ID', mapping: '表示方法'},
            addForm: {
                listNameTitle: 'カスタムリストを選択',
                noListsFound: 'カスタムリストが見つかりません',
                noListsFoundDescription: 'NetSuite でリストを追加してから、もう一度同期してください。',
                transactionFieldIDTitle: '取引フィールド ID を入力してください',
                transactionFieldIDHelp: `NetSuite のグローバル検索に「Transaction Line Fields」と入力し、リストを使用しているフィールドを開きます。

ID は左側に表示され、「custcol」で始まります。`,
                mappingTitle: 'このカスタムリストを Ledgerra でどのように表示しますか？',
            },
        },
    },
};
