/** What a person is told of, by kind. */
export const MESSAGES = [
  {
    message_type: 1,
    message_count: 3,
    message_content: '<b>《公文写作》</b>有 <strong>3</strong> 份作业待交',
  },
  {
    message_type: 2,
    message_count: 0,
    message_content: '<h1>上周学习报告已生成</h1><h2>阅读 &amp; 写作：12 小时</h2><h3>超过 86% 的同事</h3>',
  },
  { message_type: 3, message_count: 0, message_content: '继续学习：新任经理的第一百天' },
  { message_type: 4, message_count: 120, message_content: '周五停电，考试顺延' },
  { message_type: 5, message_count: 1, message_content: '本月还有 1 个任务' },
];
