export const getTelematicsUnitTopic = (zavozUnitId: string) => `SO:${zavozUnitId}`;

export const getTelematicsCommandTopic = (commandId: string) => `C:${commandId}`;
