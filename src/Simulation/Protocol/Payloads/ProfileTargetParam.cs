using Newtonsoft.Json;
using Simulation.Players;

namespace Simulation.Protocol.Payloads;

/// <summary>What one player did to another.</summary>
public class ProfileTargetParam : ProfileParam
{
    public required string Target;

    [JsonIgnore] public ProfileInfo TargetInfo => ProfileInfoManager.Client.Get(Target);
}
