import type { TreeNode } from '#/library/Tree';

export interface Region extends TreeNode<Region> {
  code: string;
}

export const REGIONS: readonly Region[] = [
  {
    code: '35',
    name: '福建省',
    children: [
      {
        code: '3501',
        name: '福州市',
        children: [
          { code: '350102', name: '鼓楼区' },
          { code: '350103', name: '台江区' },
        ],
      },
      { code: '3502', name: '厦门市', children: [{ code: '350203', name: '思明区' }] },
    ],
  },
  { code: '81', name: '香港特别行政区' },
];

export const COLLEAGUES = [
  { title: 'A', data: ['安然', '敖丽'] },
  { title: 'C', data: ['蔡明', '曹宁', '陈晨', '程远'] },
  { title: 'L', data: ['李雪', '林峰', '刘洋', '陆遥', '罗兰'] },
  { title: 'W', data: ['王明', '魏来', '吴桐'] },
  { title: 'Z', data: ['张弛', '赵晴', '郑重', '周全', '朱颜'] },
];
