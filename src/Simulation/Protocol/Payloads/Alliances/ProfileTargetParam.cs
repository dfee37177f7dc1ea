using Newtonsoft.Json;
using Simulation.Players;
using Simulation.Protocol.Payloads.Profiles;

namespace Simulation.Protocol.Payloads.Alliances;

/// <summary>What one player did to another.</summary>
public class ProfileTargetParam : ProfileParam
{
    public required string Target;

    [JsonIgnore] public ProfileInfo TargetInfo => ProfileInfoManager.Client.Get(Target);
}
