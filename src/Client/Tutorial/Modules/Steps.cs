/*
 * Renumbers the module's analytics when a step is added or removed through the overloads that take
 * the module; the plain list methods don't.
 */
namespace Client.Tutorial.Modules;

public sealed class Steps : List<StepContainer>
{
    public void Add(StepContainer item, ModuleData module)
    {
        Add(item);
        module.UpdateAnalytics();
    }

    public void RemoveAt(int index, ModuleData module)
    {
        RemoveAt(index);
        module.UpdateAnalytics();
    }
}
