using Newtonsoft.Json;

namespace Simulation.Alliances.Perks;

public class AlliancePerkMemberCapInfo : AlliancePerkBaseInfo
{
    public const string TypeID = "MemberCap";

    public List<AlliancePerkMemberCapLevelInfo> LevelInfos = [];

    /// <summary>The members of an alliance that bought every level.</summary>
    [JsonIgnore] public int MaximumCap => LevelInfos[^1].MemberCap;

    public override string GetTypeID() => TypeID;
}
