/*
 * Gathers the unread count, the inbox and the invite campaign, then draws the messages either in a
 * plain frame or as the first of two tabs. The hooks run here, above both frames, so the open
 * message held by `useMessages` outlives a change of frame.
 */
import { Loading } from '#/components/notices/Loading';
import { useUnreadCount } from '#/services/inbox/useUnreadCount';
import type { ModalComponent, ModalProps } from '#/services/navigation/modalComponent';
import { getText } from '#/services/texts/getText';
import { closeButtonStyle } from './frame/frameMetrics';
import { MessageContainer } from './frame/MessageContainer';
import { Tabs } from './frame/Tabs';
import { FriendsInvite } from './friends/FriendsInvite';
import { useFriendsInvite } from './friends/useFriendsInvite';
import { Messages } from './inbox/Messages';
import { useMessages } from './inbox/useMessages';

const Mailbox = ({ navigation }: ModalProps) => {
  const count = useUnreadCount();
  const inbox = useMessages();
  const invite = useFriendsInvite();
  // This return has to stay below the three hooks, because React needs them called in the same
  // order on each render.
  if (invite.showLoading) return <Loading loading size="small" />;

  const messages = <Messages {...inbox} navigation={navigation} />;
  // Without the friends feature no unread badge is drawn, as `count` is used only by the tab.
  if (!invite.showFriendsFeature) return <MessageContainer>{messages}</MessageContainer>;
  return (
    <Tabs
      tabs={[
        { title: getText('SOCIAL_MESSAGES_TITLE'), count, content: messages },
        { title: getText('SOCIAL_FRIENDS_INVITE_TITLE'), content: <FriendsInvite {...invite} /> },
      ]}
    />
  );
};

/** The inbox, with a second tab for inviting friends when there is a campaign. It draws its own frame. */
export const Social: ModalComponent = Object.assign(Mailbox, {
  hideDefaultBackground: true,
  disableDefaultPadding: true,
  AsModalProps: { closeButtonStyle },
});
