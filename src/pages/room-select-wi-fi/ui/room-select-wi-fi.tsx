import {StyleSheet, View} from 'react-native';
import {Spinner} from '@/shared/ui/atoms';
import {waitingPage} from '@/shared/ui/templates';
import {useTheme} from '@/shared/ui/theme';
import {RoomChoice, type RoomChoiceProps} from '@/widgets/rooms';

type RoomSelectWiFiProps = Omit<RoomChoiceProps, 'children'> & {
  /** Not at once: the phone has just left the appliance's own network. */
  isOnline: boolean;
  /** The cloud has the appliance registered, and waits to hear from it. */
  isWaiting: boolean;
};

export const RoomSelectWiFi = ({isOnline, isWaiting, ...choice}: RoomSelectWiFiProps) => {
  const {layer} = useTheme().palette;
  if (!isOnline && !choice.isRoomsLoading) return <WaitingForInternet />;
  return (
    <RoomChoice {...choice}>
      {isWaiting && (
        <View style={[styles.panel, {backgroundColor: layer.primary}]}>
          <Spinner size={64} />
        </View>
      )}
    </RoomChoice>
  );
};

const WaitingForInternet = waitingPage({title: 'Идет загрузка...', subtitle: 'Пожалуйста подождите'});

const styles = StyleSheet.create({
  panel: {alignSelf: 'center', marginTop: 12, padding: 16, borderRadius: 48},
});
