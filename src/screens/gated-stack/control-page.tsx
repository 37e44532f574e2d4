import type {ComponentType} from 'react';
import type {LocalDevice} from '@/entities/device';
import {type Link, useLink} from '@/entities/link';
import {StubTemplate} from '@/shared/ui/templates';
import {useDeviceHeaderTitle} from '@/widgets/device-header';

/** What a connector of a control page gets beside its route's parameters. */
export type ControlPageProps = {device: LocalDevice; link: Link};

/** The connector of a control page, with the link that keeps the appliance at hand; a stub where nothing can command it. */
export const controlPage = <Props extends ControlPageProps>(
  Connector: ComponentType<Props>,
  {isKeptAway = false} = {},
) => {
  const ControlPage = (props: Omit<Props, 'link'> & {device: LocalDevice}) => {
    const link = useLink(props.device, {isControlPage: true, isKeptAway});
    if (link.state === 'unsupported') return <Unsupported name={props.device.name} />;
    return <Connector {...({...props, link} as unknown as Props)} />;
  };
  return ControlPage;
};

const Unsupported = ({name}: {name: string}) => {
  useDeviceHeaderTitle(name, false);
  return <StubTemplate title="Не поддерживается" />;
};
