/** Overrides for what a step's button does. */
export const FlowBehaviours = { SUBMIT: 'SUBMIT', GO_TO_NEXT_STEP: 'GO_TO_NEXT_STEP' } as const;

export type FlowBehaviour = (typeof FlowBehaviours)[keyof typeof FlowBehaviours];
