export enum CalculatorTOStepsEnum {
  ModelSelection,
  TOTypeSelection,
  DealerPointSelection,
  CostEstimation,
  UserData,
  ScheduleDate,
  Confirmation,
}

export const lastCalculatorTOStep = CalculatorTOStepsEnum.Confirmation;

export interface StepProps {
  /** Does nothing if another step is already shown. */
  setNextStep: () => void;
}
