/** What the picture of the guarantee says, for those who have it read to them: headings with their sentences. */
export const GUARANTEE = [
  ['来源真实', '每一个案例都来自Orvane留学服务过的学员，录取结果以学校发出的通知书为准。'],
  ['逐份核验', '案例发布前，我们会核对录取通知书、成绩单和申请记录，并征得学员本人同意。'],
  ['保护隐私', '为保护学员，姓名、申请编号等个人信息在展示时已作隐藏处理。'],
  ['假一赔万', '如你发现虚假案例，请联系客服。经核实属实，我们赔付一万元并撤下该案例。'],
] as const;
