/*
 * Shows who a device is shared with, lets the owner remove people and offers to share with more.
 * The page changes nothing itself: presses go out through callbacks, and the new users, flags and
 * leavingUserIds come back as props. The footer depends on the number of users, the empty block on
 * whether onRetry is given.
 */
import {getUserFormattedName} from '@/entities/profile';
import type {ShareUser} from '@/shared/api';
import {Icon, RefreshControl, Spinner, TouchableOpacity, Typography} from '@/shared/ui/atoms';
import {Button} from '@/shared/ui/molecules';
import {BlockList} from '@/shared/ui/organisms';
import {LoadingPageTemplate, NotLoaded, PageTemplate} from '@/shared/ui/templates';
import {useTheme} from '@/shared/ui/theme';
import {EmptyList} from '@/widgets/empty-list';

type ShareDeviceUsersProps = {
  /** Undefined while nobody knows whether there are any. */
  users?: ShareUser[];
  isLoading: boolean;
  /** Given when nobody could tell whether there are any. */
  onRetry?: () => void;
  isRefreshing: boolean;
  /**
   * Concerns only the share button in the footer; the list stays usable meanwhile.
   */
  isButtonLoading: boolean;
  /** Who is just being removed. */
  leavingUserIds?: string[];
  onSharePress: () => void;
  onRefresh: () => void;
  onUserDeletePress: (userId: string) => void;
};

/**
 * With 9 users the share button is still there; with 10 a note that the limit is reached replaces
 * it.
 */
const MAX_USERS = 10;
const ICON = 'IconLinksEmpty';

/**
 * A user whose id is in leavingUserIds gets a spinner in place of the delete button, so the same
 * removal cannot be pressed twice. Several may be leaving at once. Undefined users count as 0,
 * which leaves the share button in the footer.
 */
export const ShareDeviceUsers = ({
  users,
  isLoading,
  onRetry,
  isRefreshing,
  isButtonLoading,
  leavingUserIds = [],
  onSharePress,
  onRefresh,
  onUserDeletePress,
}: ShareDeviceUsersProps) => {
  if (isLoading) return <LoadingPageTemplate backgroundColor="additional" />;
  return (
    <PageTemplate backgroundVariant="additional">
      <BlockList
        data={users}
        keyExtractor={({userId}) => userId}
        rowOf={({userId, ...user}) => ({
          variant: 'bold',
          title: getUserFormattedName(user),
          endAndronment: leavingUserIds.includes(userId) ? (
            <Spinner size={24} />
          ) : (
            <DeleteButton onPress={() => onUserDeletePress(userId)} />
          ),
        })}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}
        ListEmptyComponent={onRetry ? <NotLoaded onRetry={onRetry} /> : ListEmpty}
        ListFooterComponent={
          (users?.length ?? 0) < MAX_USERS ? (
            <Button size="large" mt={16} isLoading={isButtonLoading} onPress={onSharePress}>
              Поделиться устройством
            </Button>
          ) : (
            <LimitReached />
          )
        }
      />
    </PageTemplate>
  );
};

/**
 * The icon has no text, so the label names it for screen readers. A hitSlop of 12 on each side of
 * the 24 icon asks for a touch area of 48 by 48.
 */
const DeleteButton = ({onPress}: {onPress: () => void}) => (
  <TouchableOpacity aria-label="Удалить" hitSlop={12} onPress={onPress}>
    <Icon name="IconTrash" size={24} />
  </TouchableOpacity>
);

const LimitReached = () => (
  <Typography variant="text2" textAlign="center" color={useTheme().palette.text.disable} mt={16}>
    Вы добавили максимальное количество людей. Чтобы поделиться с кем-то ещё, удалите кого-нибудь из текущих
    пользователей
  </Typography>
);

const ListEmpty = () => (
  <EmptyList
    icon={ICON}
    lines={[
      'Список пользователей\nпока пуст',
      'На этом экране отобразится список\nпользователей, как только вы поделитесь им',
    ]}
  />
);
