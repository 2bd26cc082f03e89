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
  /** Does nothing once the wizard has left this step. */
  setNextStep: () => void;
}
