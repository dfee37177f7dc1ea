/*
 * Sets the steps that wait for the player apart by type, adding no data.
 */
namespace Client.Tutorial.Modules;

public abstract class WaitForTrigger : TriggerStep;
