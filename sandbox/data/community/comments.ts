/*
 * Turns short comment seeds into full comment records, filling in ids, the post and the dates by
 * position. Replies name their parent by the generated id, so the order of the seeds is part of
 * the data: inserting one in the middle shifts the later ids and leaves parentId values pointing
 * at other comments.
 */
import { isoFromNow } from '../dates';
import { squarePhoto, tallPhoto } from './photos';
import type { PostComment } from './records';

type CommentSeed = Pick<PostComment, 'authorId' | 'comment'> & Partial<PostComment>;

/** Numbered from "comment-1", oldest first. They belong to "post-3" unless another post is given. */
const seeds: CommentSeed[] = [
  { authorId: 'member-gleb', comment: 'Резиновые с высоким бортом, проверено.', likedBy: ['member-vera'] },
  { authorId: 'member-vera', parentId: 'comment-1', comment: 'Спасибо, закажу!', likedBy: ['member-gleb'] },
  { authorId: 'member-rita', comment: 'Собаке привет!' },
  {
    authorId: 'member-zez',
    parentId: 'comment-2',
    comment: 'У меня такие третью зиму, вот как выглядят. #советы',
    images: [squarePhoto('winter-63AEC1-mats'), tallPhoto('service-F39222-mats')],
    likedBy: ['member-gleb', 'member-rita'],
    dislikedBy: ['member-crowd-1'],
  },
  { authorId: 'member-gleb', parentId: 'comment-4', comment: 'Брал здесь: https://mats.example.com/winter' },
  { authorId: 'member-crowd-2', comment: 'Любые подойдут.', isDeleted: true },
  {
    authorId: 'member-arvel',
    parentId: 'comment-6',
    comment: 'Лучше те, что крепятся к полу: так безопаснее.',
  },
  { authorId: 'member-vera', comment: 'Всем спасибо, собака довольна.' },
  { postId: 'post-video', authorId: 'member-rita', comment: 'Это какая трасса?' },
];

/**
 * Comments are five minutes apart from 22:00 yesterday, so the ninth is dated 22:40. That still
 * follows "post-video", its post, which is dated 22:00 the same day. The seed is spread last, so
 * its postId replaces the default.
 */
export const createComments = (): PostComment[] =>
  seeds.map((seed, index) => ({
    id: `comment-${index + 1}`,
    postId: 'post-3',
    parentId: null,
    images: [],
    isDeleted: false,
    likedBy: [],
    dislikedBy: [],
    createdAt: isoFromNow(-1, 22, 5 * index),
    ...seed,
  }));
