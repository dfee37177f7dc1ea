/*
 * Holds once IsModuleDone accepts all the listed names; an empty list holds at once.
 */
namespace Client.Tutorial.Modules.Triggers;

public sealed class ModuleCompleted : Condition
{
    public List<string> Modules = [];

    public override bool IsConditionMet() => Modules.TrueForAll(TutorialTrigger.IsModuleDone);
}
