import { useEffect, useState } from 'react';
import { closePopup } from '#/services/navigation/closePopup';
import { useWhenClosed } from '#/services/navigation/useWhenClosed';
import {
  ACTION_COMMANDS_BUTTON_TYPE,
  ACTION_COMMANDS_EVENT_TYPE,
  ACTION_COMMANDS_MODAL_TYPE,
  ACTION_COMMANDS_TYPE,
  ACTIONS_COMMANDS_ASSETS_CATEGORY_TYPE,
} from '#/shared/ActionCommandsConstants';
import type { ActionCommand, ActionCommandModal, TriggerAction } from '#/shared/actionCommandTypes';
import { requestClearCommand, sendCommandRequest } from '#/shared/appEventBus';
import { Routes } from '#/shared/routes';
import { findCommand } from '#/state/actionCommands';
import { selectAssets } from '#/state/assetsPackage';
import { perPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';

const { ALLOW_MARKETING_EMAILS, ALLOW_NOTIFICATIONS, SAVE_YOUR_PROGRESS } = ACTION_COMMANDS_MODAL_TYPE;
const CATEGORIES: Partial<Record<string, string>> = ACTIONS_COMMANDS_ASSETS_CATEGORY_TYPE;

/** Module state: the frame's close button reads it, and a popup that remounts with the lobby is not reported twice. */
const current = perPlayer((): { command?: ActionCommand; isOpen?: boolean } => ({}));

/**
 * The command and its picture, read once: the popup keeps them until it closes. An open popup that remounts keeps its
 * command too, since a session restart empties the queue.
 */
const readPopup = () => {
  const state = store.getState();
  const { command: open, isOpen } = current();
  const command = isOpen ? open : findCommand(state, ALLOW_MARKETING_EMAILS, ALLOW_NOTIFICATIONS, SAVE_YOUR_PROGRESS);
  const category = CATEGORIES[command?.modal?.modalType ?? ''];
  return { command, background: category ? selectAssets(state, category).MODAL_BACKGROUND : undefined };
};

const reportDisplay = ({ modalType, onDisplayAction }: ActionCommandModal = {}) => {
  const { actionType = '', triggerExecution, payload } = onDisplayAction ?? {};
  const event = ACTION_COMMANDS_EVENT_TYPE.DISPLAY_APP_MODAL;
  sendCommandRequest(actionType, { event, modalType, triggerExecution, payload });
};

/** Only the first press counts: buttons can still be pressed while the popup slides out. */
const answerOnce = (answer: (modal?: ActionCommandModal) => void) => {
  const popup = current();
  if (popup.isOpen) answer(popup.command?.modal);
  popup.isOpen = false;
  closePopup(Routes.DynamicPopups);
};

const press = (onClickAction?: TriggerAction) =>
  answerOnce((modal) => sendCommandRequest(onClickAction?.actionType ?? '', { modal, onClickAction }));

/** The close button only sends an analytics event: the trigger was answered when the popup was displayed. */
export const dismissDynamicPopup = () =>
  answerOnce(({ modalType, onDisplayAction } = {}) => {
    const event = ACTION_COMMANDS_EVENT_TYPE.DISMISS_APP_MODAL;
    sendCommandRequest(ACTION_COMMANDS_TYPE.SUBMIT_EVENT_REQUEST, { event, modalType, onDisplayAction });
  });

export const useDynamicPopups = () => {
  const [{ command, background }] = useState(readPopup);
  const modal = command?.modal;

  useWhenClosed(Routes.DynamicPopups, () => {
    Object.assign(current(), { command: undefined, isOpen: false });
    requestClearCommand(command);
  });
  useEffect(() => {
    if (!background) closePopup(Routes.DynamicPopups);
    else if (current().command !== command) {
      Object.assign(current(), { command, isOpen: true });
      reportDisplay(command?.modal);
    }
  }, [command, background]);

  return {
    modal,
    background,
    showLinkAccountButtons: modal?.modalType === SAVE_YOUR_PROGRESS,
    // Only `ACCEPT` buttons are drawn: the player declines with the close button.
    buttons: Object.values(modal?.buttons ?? {})
      .filter(({ buttonType }) => buttonType === ACTION_COMMANDS_BUTTON_TYPE.ACCEPT)
      .map(({ label, onClickAction }) => ({ label, onPress: () => press(onClickAction) })),
  };
};
