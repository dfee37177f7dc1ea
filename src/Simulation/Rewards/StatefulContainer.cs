using Newtonsoft.Json;

namespace Simulation.Rewards;

/// <summary>An entry of a daily-reward track, and how far the player got with it.</summary>
public class StatefulContainer
{
    public bool Claimable;
    public bool Claimed;
    public bool Missed;

    /// <summary>Later days may mark an entry claimable again; it stays claimed all the same.</summary>
    [JsonIgnore] public bool CanBeClaimed => Claimable && !Claimed;

    /// <summary>Without giving anything: the reward goes another way.</summary>
    public void MarkAsClaimed() => (Claimable, Claimed) = (false, true);
}
