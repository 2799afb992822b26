/** Parts of pages that come by `import()` and have to be there when the connection goes. Large libraries (PDF, maps, video) are not among them. */
export const PARTS_FOR_OFFLINE: ReadonlyArray<() => Promise<unknown>> = [
    () => import('@/components/chat/contextMenu/ReportActionContextMenuList'),
    () => import('@/components/chat/rows/content/OutOfOfficeEvents'),
    () => import('@/components/expenses/entry/flowStarts'),
    () => import('@/components/expenses/previews'),
    () => import('@/components/expenses/view'),
    () => import('@/components/kit/status/ReceiptErrorButtons'),
    () => import('@/components/travel'),
    () => import('@/libs/actions/ExpenseReport'),
    () => import('@/libs/actions/IOU'),
    () => import('@/pages/expenseReport/expense'),
    () => import('@/pages/expenseReport/view'),
];
