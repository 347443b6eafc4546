/** What pressing a step's button does where its owner wants something else than the usual. */
export const FlowBehaviours = { SUBMIT: 'SUBMIT', GO_TO_NEXT_STEP: 'GO_TO_NEXT_STEP' } as const;

export type FlowBehaviour = (typeof FlowBehaviours)[keyof typeof FlowBehaviours];
