/*
 * Carries the popped node and this turn's count of target-hitting pops.
 */
using TamselFramework;

public sealed record GeneralCollectCountIncreaseEvent(QZ_NerraNodeInstance triggerNode, int currentCollectCount) : MarloGameEvent;
