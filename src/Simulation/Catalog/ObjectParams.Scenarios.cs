/*
 * Keeps a list of named action sequences in memory and lets callers list, read, replace and remove
 * them. SaveScenario removes an entry of the same name before it adds the new one, which keeps
 * names unique.
 */
using Engine.Logs;

namespace Simulation.Catalog;

// Ways for reward signs to fly, kept under a name by whoever designs them.
public partial class ObjectParams
{
    /// <summary>
    /// Being a struct, it has a default value with null fields; GetScenarioByKey relies on that to
    /// return null for an unknown key.
    /// </summary>
    public struct AttractorTemplateStruct(string key, List<ScenarioAction> scenarioActions)
    {
        public string Key = key;
        public List<ScenarioAction> ScenarioActions = scenarioActions;
    }

    public string[] Get_AttractorTemplateKeys() => [.. AttractorTemplates.Select(template => template.Key)];
    public int Get_AttractorTemplateKeysCount() => AttractorTemplates.Count;

    /// <summary>
    /// Hands out the stored list itself, so changes to it change the scenario.
    /// </summary>
    public List<ScenarioAction>? GetScenarioByKey(string key) => AttractorTemplates.Find(template => template.Key == key).ScenarioActions;

    public bool RemoveScenarioByKey(string key)
    {
        var index = AttractorTemplates.FindIndex(template => template.Key == key);
        if (index >= 0) AttractorTemplates.RemoveAt(index);
        return index >= 0;
    }

    /// <summary>
    /// Stores copies, so later edits to the caller's actions don't reach the catalog. A scenario
    /// saved again moves to the end of the list.
    /// </summary>
    public bool SaveScenario(string key, IEnumerable<ScenarioAction> scenarioList)
    {
        if (RemoveScenarioByKey(key)) Log.Line("ParticleAttractor-> re-saved scenario with key: " + key);
        AttractorTemplates.Add(new(key, [.. scenarioList.Select(CopyScenarioElements)]));
        return true;
    }

    /// <summary>
    /// Copies field by field: a field added to ScenarioAction is lost on saving until it is added
    /// here.
    /// </summary>
    public ScenarioAction CopyScenarioElements(ScenarioAction fromValue) => new()
    {
        ActionID = fromValue.ActionID,
        TweenEase = fromValue.TweenEase,
        VectorParam_1 = fromValue.VectorParam_1,
        VectorParam_2 = fromValue.VectorParam_2,
        TransformParam = fromValue.TransformParam,
        FloatParam = fromValue.FloatParam,
        BoolParam = fromValue.BoolParam,
        DurationFloatParam = fromValue.DurationFloatParam,
        RangeFloatParam = fromValue.RangeFloatParam,
    };
}
