using Simulation.Players;

namespace Client.Tutorial.Modules.Triggers;

public sealed class LevelRange : Condition
{
    public int StartLevel = -1;
    public int EndLevel = -1;

    [Newtonsoft.Json.JsonIgnore] public bool IsUnlimited => StartLevel == -1 && EndLevel == -1;

    /// <summary>As a condition it ends before its last level; as a trigger's range it includes it.</summary>
    public override bool IsConditionMet() => PlayerData.Client!.LevelInfo.Level is var level && StartLevel <= level && level < EndLevel;
}
