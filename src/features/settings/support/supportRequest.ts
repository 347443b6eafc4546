import { DeviceInfoAccessor } from '#/platform/device/DeviceInfoAccessor';
import { getPlatform, isNativeApp } from '#/platform/device/platformChecks';
import { getText } from '#/services/texts/getText';
import { ZendeskCategories, ZendeskFieldIds, ZendeskSubCategories } from './helpDeskTables';

export type SupportMessage = { subject: string; body: string };

type Sender = { playerId: string | null; name?: string; casinoId?: string; email: string };

/** The form asks for no topic, so every request carries the first. */
const TOPIC = ZendeskSubCategories[ZendeskCategories[0]!.value]![0]!.value;

/** The user agent, with a fallback for phones, which have none (and under Jest no `navigator` at all). */
const getUA = () => (globalThis.navigator as Navigator | undefined)?.userAgent || 'React Native';

const line = (label: string, value?: string | null) => `${label}: ${value ?? ''}`;

const deviceLines = () => [
  line(getText('DEVICE'), DeviceInfoAccessor.getDevice()),
  line(getText('SYSTEM_VERSION'), DeviceInfoAccessor.getSysVer()),
  line(getText('APP_VERSION'), `${DeviceInfoAccessor.getBundleVer()} (${DeviceInfoAccessor.getBundleId()})`),
];

/** Builds the help-desk request: the message, followed by the player's ids and device details. */
export const supportRequest = ({ subject, body }: SupportMessage, { playerId, name, casinoId, email }: Sender) => ({
  request: {
    requester: { name, email },
    priority: 'normal',
    subject,
    comment: {
      body: [
        body,
        '',
        line(getText('PLAYER_ID'), playerId),
        line(getText('MEMBER_ID'), casinoId),
        line(getText('USER_AGENT'), getUA()),
        ...(isNativeApp ? deviceLines() : []),
      ].join('\n'),
    },
    custom_fields: [
      { id: ZendeskFieldIds.PLATFORM, value: `platform_${isNativeApp ? getPlatform() : 'desktop'}` },
      { id: ZendeskFieldIds.CATEGORY, value: TOPIC },
    ],
  },
});

export type SupportRequest = ReturnType<typeof supportRequest>;
