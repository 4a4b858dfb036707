import { list, record } from './answers';
import { apiClient } from './apiClient';
import { doOnce, isGone } from './doOnce';
import { withoutLook } from './isRefusal';
import { path } from './path';
import type { Id } from './types/core';
import type { Giver, GiverInvitation, Invitation, Member, MemberJoinBody, RelationType } from './types/family';

/** Givers act for the user; members are those for whom the user acts. */
export const familyService = {
  /** The server shows an invitation once. */
  CREATE_MY_GIVER: (patientId: Id, body: GiverInvitation) =>
    withoutLook(record(apiClient.post<Invitation>(path`/user-api/patients/${patientId}/givers`, body))),
  GET_MY_GIVERS_LIST: () => list(apiClient.get<Giver[]>('/user-api/users/me/givers')),
  GET_MY_MEMBERS_LIST: () => list(apiClient.get<Member[]>('/user-api/users/me/members')),
  GET_MY_GIVER_BY_ID: (giverId: Id) => record(apiClient.get<Giver>(path`/user-api/users/me/givers/${giverId}`)),
  GET_MY_MEMBER_BY_ID: (memberId: Id) => record(apiClient.get<Member>(path`/user-api/users/me/members/${memberId}`)),
  GET_RELATION_TYPES: () => list(apiClient.get<RelationType[]>('/user-api/relation_types')),
  CREATE_MY_MEMBER: (body: MemberJoinBody) => apiClient.post<Member>('/user-api/users/me/members', body),
  DELETE_MY_GIVER_BY_ID: (giverId: Id) =>
    doOnce<unknown>({
      of: ['giver', giverId, 'deleted'],
      send: () => apiClient.delete(path`/user-api/users/me/givers/${giverId}`),
      look: isGone(familyService.GET_MY_GIVERS_LIST, ({ id }) => `${id}` === `${giverId}`),
    }),
  DELETE_MY_MEMBER_BY_ID: (memberId: Id) =>
    doOnce<unknown>({
      of: ['member', memberId, 'deleted'],
      send: () => apiClient.delete(path`/user-api/users/me/members/${memberId}`),
      look: isGone(familyService.GET_MY_MEMBERS_LIST, ({ id }) => `${id}` === `${memberId}`),
    }),
};
