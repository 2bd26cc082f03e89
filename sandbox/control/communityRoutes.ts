/*
 * Gives tests direct control over the community data of the sandbox. One route edits the member
 * that belongs to a user's phone, one adds posts in bulk and one shows the stored reports.
 * Handlers look up sandbox.world on each request, not once at registration.
 */
import type { FastifyInstance } from 'fastify';

import { findByPhone } from '../auth/accounts';
import { normalizePhone } from '../auth/phone';
import { createMixedPosts } from '../data/community/posts';
import type { Member } from '../data/community/records';
import { users } from '../data/users';
import { readJson } from '../http/body';
import { Refusal } from '../Refusal';
import { openOwnMember } from '../rest/community/members';
import type { Sandbox } from '../Sandbox';

type MemberOrder = { phone?: string } & Partial<Pick<Member, 'role' | 'status' | 'agreeWithPolicy'>>;

export function addCommunityRoutes(app: FastifyInstance, sandbox: Sandbox): void {
  app.post('/sandbox/community/member', async (request) => {
    // The phone only selects the user. It is split off here so that it is not assigned to the
    // member with the other fields.
    const { phone = users[0]!.phone, ...changes }: MemberOrder = readJson(request);
    const user = findByPhone(sandbox.world, normalizePhone(phone));
    if (!user) throw new Refusal(404, { message: 'No user has this phone' });
    return Object.assign(openOwnMember(sandbox.world, user), changes);
  });

  app.post('/sandbox/community/posts', async (request) => {
    const { count = 1000 }: { count?: number } = readJson(request);
    const { posts } = sandbox.world;
    // The current length makes the prefix differ between batches: 1000 posts added to 3 get
    // "mixed3", the next batch gets "mixed1003".
    posts.push(...createMixedPosts(count, `mixed${posts.length}`));
    return { count: posts.length };
  });

  app.get('/sandbox/community/reports', () => sandbox.world.communityReports);
}
