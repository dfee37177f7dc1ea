using Newtonsoft.Json;
using Simulation.Players;

namespace Simulation.Protocol.Payloads.Profiles;

/// <summary>News of a player.</summary>
public abstract class ProfileParam : ParamBase
{
    /// <summary>The ID of the player whom it is about.</summary>
    public required string Profile;

    [JsonIgnore] public ProfileInfo ProfileInfo => ProfileInfoManager.Client.Get(Profile);
}
