/*
 * Is met when each listed module is done, and so at once for an empty list.
 */
using Client.Tutorial;
using Client.Tutorial.Modules.Triggers;

namespace Client.Spare;

public sealed class ModuleCompleted : Condition
{
    public List<string> Modules = [];

    public override bool IsConditionMet() => Modules.TrueForAll(TutorialTrigger.IsModuleDone);
}
