import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { clearFormInfo, setFormInfo } from '#/state/interface';
import { useAppDispatch, useAppSelector } from '#/state/store';
import { type FlowBehaviour, FlowBehaviours } from './FlowBehaviours';
import type { FormLayout } from './types';

/** Keyed by step index. */
type Behaviours = Partial<Record<number, FlowBehaviour>>;

export type FlowProps = {
  layout: FormLayout;
  /** The step to show, if the parent controls it. */
  step?: number;
  flowBehaviour?: Behaviours;
  /** Called when the last step, or one with the `SUBMIT` behaviour, is submitted. */
  next: () => void;
};

const NONE: Behaviours = {};

/** A form's current step and whether it is complete. The field values stay in the store until the form unmounts. */
export const useForm = ({ layout, step, flowBehaviour = NONE, next }: FlowProps) => {
  const dispatch = useAppDispatch();
  const formInfo = useAppSelector((state) => state.formInfo);
  const [ownStep, setOwnStep] = useState(step ?? 0);
  const fieldsOf = (index: number) => layout.steps[index]?.formInputList ?? [];
  const isLast = ownStep >= layout.steps.length - 1;

  /** Restores the values from before the step rendered, overwriting what its fields reported on mount. */
  const beginStep = useEffectEvent((index: number) => {
    for (const { id } of fieldsOf(index)) {
      if (id === undefined) continue;
      const { value, validated = false } = formInfo[id] ?? {};
      dispatch(setFormInfo({ key: id, value, validated }));
    }
  });
  useLayoutEffect(() => beginStep(ownStep), [ownStep]);

  // Follows `step` one render late, so that the values the parent writes for the new step are kept.
  const lastStep = useRef(step);
  useLayoutEffect(() => {
    if (lastStep.current !== step) setOwnStep(step ?? 0);
    lastStep.current = step;
  }, [step]);

  useLayoutEffect(() => () => void dispatch(clearFormInfo()), [dispatch]);

  const advance = () => !isLast && setOwnStep(ownStep + 1);
  const run = (behaviour?: FlowBehaviour) => {
    if (behaviour === FlowBehaviours.SUBMIT) next();
    if (behaviour === FlowBehaviours.GO_TO_NEXT_STEP) advance();
  };

  const lastBehaviours = useRef(flowBehaviour);
  const followBehaviour = useEffectEvent((behaviours: Behaviours) => {
    const isNew = lastBehaviours.current[ownStep] !== behaviours[ownStep];
    lastBehaviours.current = behaviours;
    if (isNew) run(behaviours[ownStep]);
  });
  useLayoutEffect(() => followBehaviour(flowBehaviour), [flowBehaviour]);

  const isComplete = fieldsOf(ownStep).every(
    ({ id, hide }) => hide || id === undefined || formInfo[id]?.validated !== false,
  );
  const submit = () => {
    if (!isComplete) return;
    if (isLast) next();
    else if (flowBehaviour[ownStep]) run(flowBehaviour[ownStep]);
    else advance();
  };

  return { shownStep: layout.steps[step || ownStep], isComplete, submit };
};
