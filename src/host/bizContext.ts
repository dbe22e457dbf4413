/** The id of the host's business context for a type of business. Requests name their context by it. */
export async function getBizContextId(bizType: string): Promise<string> {
  const BizContext = globalThis.qzHost.QzClasses.tov_BizContext;
  if (!BizContext) throw new Error('The host knows no business contexts');
  const context = new BizContext({});
  context.setValue({ key: 'tov-biz-type', value: bizType });
  return context.getId();
}
