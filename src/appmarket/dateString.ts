import { readTime } from '#/common/utils/readTime';

export const dateString = (date: string | number | undefined) => readTime(date)?.format('YYYY-MM-DD') ?? '';
