import type { Routes } from '../router';
import { signedInUser, userOf } from './userOf';

/* What became of the news that a user has sent in: a message for each, until they clear them all. */

const GROUP = '7001';

const APPROVED = 2;
const REFUSED = 3;

const MESSAGES = Array.from({ length: 7 }, (_, index) => ({
  message: `您的投稿“厂区见闻之${index + 1}”${index % 3 === 1 ? '未通过审核，请修改后再试' : '已通过审核'}`,
  audit_status: index % 3 === 1 ? REFUSED : APPROVED,
  audit_content: `${GROUP}-${30 + index}`,
  url: `https://erp.example.com/Audit.aspx?id=${index + 1}&from=news`,
}));

/** By user id. */
const cleared = new Set<string>();

export const audits: Routes = {
  'GET /audits': (request) => {
    const user = signedInUser(request);
    // Guests have sent nothing in.
    if (!user) return { count: 0, items: [] };
    const { id, organisation } = user;
    // In a small organisation nobody reviews what users send in.
    if (organisation.id !== GROUP) return {};
    const left = cleared.has(id) ? [] : MESSAGES;
    const size = Number(request.query.get('size') ?? 1);
    const end = Number(request.query.get('page') ?? 1) * size;
    return { count: left.length, items: left.slice(end - size, end) };
  },
  'DELETE /audits': (request) => {
    cleared.add(userOf(request).id);
    return {};
  },
};
