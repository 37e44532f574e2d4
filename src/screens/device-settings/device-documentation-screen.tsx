/*
 * Shows the documents the catalogue has for a device's model and opens a pressed one in the web
 * view. The outer screen finds the model by the device's id; the inner one does the rest and is
 * mounted only once a model is known.
 */
import {useGetDeviceInfoMapper} from '@/entities/catalogue';
import {useDevice} from '@/entities/device';
import {deviceDocumentationMap} from '@/entities/device-family';
import {DeviceDocumentation} from '@/pages/device-documentation';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {type Routes, useMove} from '@/shared/routes';
import {StubTemplate} from '@/shared/ui/templates';

export const DeviceDocumentationScreen = ({deviceId, deviceType}: Routes['deviceSettings']) => {
  // Undefined when the device isn't in the list, which leads to the stub below.
  const model = useDevice(deviceId)?.model;
  if (!model) return <StubTemplate variant="additional" title="Модель устройства не определена" />;
  return <DeviceDocumentationConnector deviceModel={model} deviceType={deviceType} />;
};

type Props = Pick<Routes['deviceSettings'], 'deviceType'> & {deviceModel: string};

/**
 * Kept apart from the screen above so that its hooks come after the early return without breaking
 * their order. The screen view is therefore not tracked while the stub is shown.
 */
const DeviceDocumentationConnector = ({deviceModel, deviceType}: Props) => {
  useTrackScreenView({screenClass: 'devices', screen: deviceDocumentationMap[deviceType]});
  const {to} = useMove();
  return (
    <DeviceDocumentation
      documentations={useGetDeviceInfoMapper()?.[deviceModel]?.documentation ?? []}
      onPress={({annotation, documentationUrl}) =>
        to('webView', {
          title: annotation,
          url: documentationUrl,
          analytics: {screenClass: 'devices', screen: 'deviceDocs', params: {model: annotation}},
        })
      }
    />
  );
};
