import { isRecord } from '../../src/host/json';
import { ServiceError, type Handler, type Routes, type ServiceRequest } from '../router';
import { allTalks, talkOf } from '../samples/talk';
import { signedInUser, userOf } from './userOf';

/* What people do with the news: comments, likes and favourites. */

const talkIn = ({ params }: ServiceRequest) => talkOf(params.id ?? '');

function countersOf(object_id: string, request: ServiceRequest) {
  const { comments, likers, isOpen } = talkOf(object_id);
  const praised = likers.includes(signedInUser(request)?.id ?? '');
  return { object_id, comment: comments.length, praise: likers.length, praised, comment_switch: isOpen };
}

/** Likes a news, or no longer does. */
function like(isLiked: boolean): Handler {
  return (request) => {
    const { id } = userOf(request);
    const talk = talkIn(request);
    talk.likers = talk.likers.filter((liker) => liker !== id);
    if (isLiked) talk.likers.unshift(id);
    return countersOf(request.params.id ?? '', request);
  };
}

const addComment: Handler = (request) => {
  const { object_id, content } = isRecord(request.body) ? request.body : {};
  if (typeof object_id !== 'string' || typeof content !== 'string')
    throw new ServiceError(400, 'NO_CONTENT', '缺少内容');
  const { comments, isOpen } = talkOf(object_id);
  if (!isOpen) throw new ServiceError(403, 'CLOSED', '评论已关闭');
  const cmt_id = (comments[0]?.cmt_id ?? 1000) + 1;
  const uid = userOf(request).id;
  const comment = { id: `${object_id}-n${cmt_id}`, cmt_id, uid, op_time: Date.now(), content };
  comments.unshift(comment);
  return comment;
};

const removeComment: Handler = (request) => {
  const uid = userOf(request).id;
  const isWanted = (comment: { id: string; uid: string }) =>
    comment.id === request.params.id && comment.uid === uid;
  const talk = allTalks().find(({ comments }) => comments.some(isWanted));
  if (!talk) throw new ServiceError(404, 'NO_COMMENT', '没有这条评论');
  talk.comments = talk.comments.filter((comment) => !isWanted(comment));
  return {};
};

/** The sources that each user keeps. */
const favourites = new Map<string, Set<string>>();

function favouritesOf(request: ServiceRequest): Set<string> {
  const { id } = userOf(request);
  const kept = favourites.get(id) ?? new Set();
  favourites.set(id, kept);
  return kept;
}

export const interactionService: Routes = {
  'POST /counters/object/NEWS/OBJECT': (request) => {
    const ids = isRecord(request.body) ? request.body.object_ids : undefined;
    if (!Array.isArray(ids)) throw new ServiceError(400, 'NO_IDS', '缺少对象');
    return { items: ids.map((id) => countersOf(String(id), request)) };
  },
  'GET /comment_switch/NEWS/:id': (request) => ({ comment_switch_flag: talkIn(request).isOpen }),

  'GET /comments/list/toobj/NEWS/:id': (request) => {
    const { query } = request;
    const { comments } = talkIn(request);
    const before = Number(query.get('max_cmt_id') ?? Infinity);
    const older = comments.filter(({ cmt_id }) => cmt_id < before);
    return { count: comments.length, items: older.slice(0, Number(query.get('$limit'))) };
  },
  'POST /comments': addComment,
  'DELETE /comments/:id': removeComment,
  'POST /reports': (request) => {
    userOf(request);
    return null;
  },

  'GET /interactions/object_irt_list/PRAISE/NEWS/OBJECT/:id': (request) => {
    const { likers } = talkIn(request);
    const items = likers.map((uid) => ({ id: `${request.params.id}-${uid}`, irt_id: uid, uid }));
    return { count: likers.length, items: items.slice(0, Number(request.query.get('size'))) };
  },
  'POST /interactions/PRAISE/NEWS/OBJECT/:id': like(true),
  'DELETE /interactions/PRAISE/NEWS/OBJECT/:id': like(false),

  'GET /favorites/:source': (request) => ({
    is_favorite: favouritesOf(request).has(request.params.source ?? ''),
  }),
  'POST /favorites/:source': (request) => {
    favouritesOf(request).add(request.params.source ?? '');
    return {};
  },
  'DELETE /favorites/:source': (request) => {
    favouritesOf(request).delete(request.params.source ?? '');
    return {};
  },
};
