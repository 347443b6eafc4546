/** The server-side run of a trigger, which the app answers. */
export type TriggerExecution = { executionId?: string | number; triggerType?: string };

/** What to report to the server when an element is shown, accepted, completed or skipped. */
export type TriggerAction = {
  actionType?: string;
  triggerExecution?: TriggerExecution;
  /** Echoed as the body of the answer. */
  payload?: Record<string, unknown>;
  allowNotifications?: boolean;
  allowMarketingEmails?: boolean;
  /** Only for event tooltips. */
  eventId?: number;
  /** Only for the events tutorial. */
  url?: string;
};

export type ActionCommandButton = { buttonType?: string; label?: string; onClickAction?: TriggerAction };

export type ActionCommandModal = {
  modalType?: string;
  /** Ask with the OS permission prompt instead of a popup. */
  nativeDialog?: boolean;
  assetsPackageId?: string;
  onDisplayAction?: TriggerAction;
  onDismissAction?: TriggerAction;
  buttons?: ActionCommandButton[] | Record<string, ActionCommandButton>;
};

export type ActionCommandTooltip = { tooltipType?: string; text?: string; onDisplayAction?: TriggerAction };

export type ActionCommandTutorial = { onCompleteAction?: TriggerAction; onSkipAction?: TriggerAction };

/** A server command. Only the element that belongs to its `actionType` is read. */
export type ActionCommand = {
  actionType: string;
  uuid: string;
  queue?: string;
  payload?: {
    /** The lobby screen on which the command runs. */
    screen?: string;
    featureGroup?: string;
    newOffersCount?: number;
    coins?: number | string;
    loyalty?: number | string;
    level?: number;
    xp?: number;
  };
  modal?: ActionCommandModal;
  tooltip?: ActionCommandTooltip;
  gameTutorial?: ActionCommandTutorial & { gameId?: number | string };
  missionsTutorial?: ActionCommandTutorial;
  eventsTutorial?: ActionCommandTutorial;
};
