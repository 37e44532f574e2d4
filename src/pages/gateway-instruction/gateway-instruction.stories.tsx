/*
 * Presents the gateway instruction in Storybook, where the link really opens the configured
 * address and the app button does nothing.
 */
import {GATEWAY_INSTRUCTION_LINK} from '@/shared/config';
import {noop} from '@/shared/lib/handlers';
import {openLink} from '@/shared/lib/links';
import {GatewayInstruction} from './gateway-instruction';

export default {title: 'GatewayInstruction', component: GatewayInstruction};

export const GatewayInstructionStory = () => (
  <GatewayInstruction
    onOpenInstruction={() => openLink({link: GATEWAY_INSTRUCTION_LINK})}
    onToGatewayAppPress={noop}
  />
);
