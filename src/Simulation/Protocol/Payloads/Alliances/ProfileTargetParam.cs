/*
 * Adds a second player to the inherited one; both are sent as IDs and looked up locally when
 * needed.
 */
using Newtonsoft.Json;
using Simulation.Players;
using Simulation.Protocol.Payloads.Profiles;

namespace Simulation.Protocol.Payloads.Alliances;

/// <summary>One player's deed to another.</summary>
public class ProfileTargetParam : ProfileParam
{
    public required string Target;

    /// <summary>
    /// Looked up anew on each read and kept out of the JSON, so only the ID travels.
    /// </summary>
    [JsonIgnore] public ProfileInfo TargetInfo => ProfileInfoManager.Client.Get(Target);
}
