/*
 * Defines the query for the player's invite campaign and, on request, loads the asset package that
 * the reply names. The package request starts only after the invite reply has arrived, because its
 * id comes from there. With `keepUnusedDataFor` at 0 a reply is dropped once no component uses it.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { handleQueryLoggerEvents } from '#/services/analytics/errorReporters';
import { assetsPackageApi } from '#/services/assets/assetsPackageApi';
import { httpBaseQuery } from '#/services/http/httpBaseQuery';
import { isAccepted } from '#/services/http/requestFailure';
import { getMaxAgeCache } from '#/services/http/requestSettings';
import { UNSUBSCRIBED } from '#/services/http/UNSUBSCRIBED';
import { validateJson } from '#/services/http/validateJson';
import { Endpoints } from '#/shared/endpoints';

/**
 * Each level is optional, so readers must expect any part to be missing.
 */
type FriendsInviteReply = {
  friendsInviteFeatureState?: {
    inviteLink?: { inviteLinkUrl?: string; maxRedeems?: number; redeemsCount?: number };
    inviteSetup?: { friendsInviteGameplayStatus?: string; assetsPackageId?: string };
  };
};

const url = Endpoints.FRIENDS_INVITE;

export const friendsInviteApi = createApi({
  reducerPath: 'friendsInviteQuery',
  baseQuery: httpBaseQuery,
  tagTypes: ['FriendsInvite'],
  keepUnusedDataFor: 0,
  endpoints: (build) => ({
    getFriendsInvite: build.query<FriendsInviteReply, { requestAssetsData?: boolean } | void>({
      query: () => ({
        url,
        body: { cache: { maxAge: getMaxAgeCache(url, 'GET') } },
        // A reply has to pass both checks; the JSON is validated only if `isAccepted` lets it
        // through.
        accept: (reply) => isAccepted(reply) && validateJson(url, reply),
      }),
      providesTags: ['FriendsInvite'],
      // The query counts as fulfilled before the package is there, so a component can have the
      // campaign's data while its assets are still missing. `wish` may be undefined, as the
      // argument is optional.
      onQueryStarted: async (wish, { dispatch, getState, queryFulfilled }) => {
        try {
          const { assetsPackageId } = (await queryFulfilled).data?.friendsInviteFeatureState?.inviteSetup ?? {};
          // The asset package query reports its own failure.
          if (wish?.requestAssetsData && assetsPackageId)
            await dispatch(assetsPackageApi.endpoints.getAssetsPackage.initiate({ assetsPackageId }, UNSUBSCRIBED));
        } catch (failure) {
          // `queryFulfilled` rejects when the invite request fails, which is how that failure gets
          // here.
          handleQueryLoggerEvents(failure, getState, url);
        }
      },
    }),
  }),
});

export const { useGetFriendsInviteQuery } = friendsInviteApi;
