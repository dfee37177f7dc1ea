/*
 * Carries an action's ID and the target's ID, by which SelectWorldObj finds its thing.
 */
namespace Client.Tutorial.Modules;

public abstract class TriggerStep : Step
{
    public string? ActionID;
    public string? TargetID;
}
