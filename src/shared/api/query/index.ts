/**
 * Declaring a request hook. The keys stand in a table, the request is an operation of `@/shared/api`:
 *
 *     export const useGetRooms = queryHook(() => ({
 *       queryKey: ROOMS_QUERY_KEYS.list(),
 *       queryFn: () => connectingDevicesApi.getV1Rooms(),
 *       staleTime: 0,
 *     }));
 *
 *     export const useDeleteRoom = mutationHook({
 *       mutationFn: (roomId: string) => roomApi.deleteV1RoomsRoomId({roomId}),
 *       waitsFor: () => [ROOMS_QUERY_KEYS.list()],
 *     });
 *
 * Using one:
 *
 *     const {data, isLoading} = useGetRooms({onError: apiErrorGuard({404: showNothing})});
 *     const {send, isLoading} = useDeleteRoom({onSuccess: tellRemoved, onError: apiErrorGuard({404: showNothing})});
 *     send(room.id, back);
 *
 * A press while one is under way does nothing. What concerns data and news (stores, lists, messages) stands in the
 * definition or in the hook, and always happens, even when the page has gone. The second argument moves on, and only from
 * a page that is still on top; what moves on after a refusal is wrapped in `useWhenOnTop`. What a person presses, in a
 * question that outlived its page too, moves in any case. Several requests that follow each other are one `mutationFn`.
 *
 * What an answer puts into a store (`fills`), and a failure that says the same on every screen (`tellFailure`), stand in
 * the definition: they happen once a fetch, however many screens show the query.
 *
 * A query that takes parameters declares them, `queryHook(({deviceId}: {deviceId: string}) => …)`, and its callers give
 * them in the same record as the callbacks. `pagedQueryHook` reads a list page by page. A person who pressed reads of
 * each failure that no `apiErrorGuard` takes: of mutations, unless they say `meta: {isPressed: false}`; of queries only if
 * they say `true`.
 *
 * A cloud that is out of reach or in trouble is asked again for as long as the query is on screen, every few seconds.
 * Until it has answered, a screen has nothing to say of what there is. `useWait` tells whether it waits or has failed, for
 * `LoadingPageTemplate`, `EmptyList` or `NotLoaded`; no page loads for ever:
 *
 *     const {isLoading, onRetry} = useWait(useGetRooms());
 */
export {mutationHook, readAnew} from './mutation-hook';
export {PAGE_SIZE, pagedQueryHook} from './paged-query-hook';
export {queryClient} from './query-client';
export {type Answer, queryHook} from './query-hook';
export {useFetchCallbacks} from './use-fetch-callbacks';
export {useUnderWay} from './use-under-way';
export {joinWaits, useWait} from './use-wait';
