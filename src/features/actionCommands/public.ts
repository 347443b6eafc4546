export { actionCommandsApi } from './actionCommandsApi';
export { validateActionCommand } from './intake/validateActionCommand';
export { deactivateTutorial } from './missionsTutorial/tutorialState';
export { handleCommandRequest } from './replies/handleCommandRequest';
export { ActionsInterface } from './runner/ActionsInterface';
