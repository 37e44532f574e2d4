/*
 * Shows a device's firmware version and offers to install a newer one. The props decide among
 * three states: a page for trying again, a placeholder card while loading, and the versions with
 * an install button if there is an update. The installation itself belongs to the caller, which
 * reports its progress through `isInstalling`.
 */
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {BaseCard, Divider, SkeletonCard, Typography} from '@/shared/ui/atoms';
import {Button, TextItem} from '@/shared/ui/molecules';
import {LoadingPageTemplate, PageTemplate} from '@/shared/ui/templates';
import {useTheme} from '@/shared/ui/theme';

export type DeviceFirmwareUpdateProps = {
  currentVersion: number;
  /**
   * Shown only when `hasUpdate` is true; the page doesn't compare the two numbers itself.
   */
  newVersion: number;
  hasUpdate: boolean;
  isLoading: boolean;
  /** Given when nobody could tell whether the firmware is the latest. */
  onRetry?: () => void;
  isInstalling: boolean;
  installUpdate: () => void;
};

export const DeviceFirmwareUpdate = ({
  currentVersion,
  newVersion,
  hasUpdate,
  isLoading,
  onRetry,
  isInstalling,
  installUpdate,
}: DeviceFirmwareUpdateProps) => {
  const {tertiary} = useTheme().palette.text;
  const {bottom} = useSafeAreaInsets();
  // Keeps the end of the content clear of the system's bottom area: an inset of 34 gives a padding
  // of 46.
  const contentContainerStyle = {padding: 12, paddingBottom: 12 + bottom};
  // Comes before the other states, so a given `onRetry` hides the versions whatever the flags say.
  // It must stay below the hooks, which have to run on every render.
  if (onRetry) return <LoadingPageTemplate backgroundColor="additional" onRetry={onRetry} />;
  return (
    <PageTemplate isScrollable backgroundVariant="additional" scrollViewProps={{contentContainerStyle}}>
      {isLoading ? (
        <SkeletonCard height={135} />
      ) : (
        <BaseCard>
          <TextItem title="Текущая версия ПО" subCaption={`Версия ${currentVersion}`} />
          <Divider />
          {hasUpdate ? (
            <TextItem title="Доступно обновление ПО" subCaption={`Версия ${newVersion}`} />
          ) : (
            <Typography variant="text2" color={tertiary} p={12}>
              На устройстве установлено последнее обновление
            </Typography>
          )}
        </BaseCard>
      )}
      {hasUpdate && !isLoading && (
        <Button size="large" mt="auto" isLoading={isInstalling} onPress={installUpdate}>
          Установить обновление
        </Button>
      )}
    </PageTemplate>
  );
};
