import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { clearFormInfo, setFormInfo } from '../../state/interface';
import { useAppDispatch, useAppSelector } from '../../state/store';
import { type FlowBehaviour, FlowBehaviours } from './FlowBehaviours';
import type { FormLayout } from './types';

/** By step. */
type Behaviours = Partial<Record<number, FlowBehaviour>>;

export type FlowProps = {
  layout: FormLayout;
  /** The step shown, where the owner decides. */
  step?: number;
  flowBehaviour?: Behaviours;
  /** The last step is submitted, or one that asks for it. */
  next: () => void;
};

const NONE: Behaviours = {};

/** Which step a form is at, and whether it is complete. Its fields' entries live in the store for as long as it is shown. */
export const useForm = ({ layout, step, flowBehaviour = NONE, next }: FlowProps) => {
  const dispatch = useAppDispatch();
  const formInfo = useAppSelector((state) => state.formInfo);
  const [ownStep, setOwnStep] = useState(step ?? 0);
  const fieldsOf = (index: number) => layout.steps[index]?.formInputList ?? [];
  const isLast = ownStep >= layout.steps.length - 1;

  /** Fields begin with the entries from before the step was shown: what they then said themselves does not count. */
  const beginStep = useEffectEvent((index: number) => {
    for (const { id } of fieldsOf(index)) {
      if (id === undefined) continue;
      const { value, validated = false } = formInfo[id] ?? {};
      dispatch(setFormInfo({ key: id, value, validated }));
    }
  });
  useLayoutEffect(() => beginStep(ownStep), [ownStep]);

  // One drawing late, so that the entries which the owner writes for its new step stand.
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
