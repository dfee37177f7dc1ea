using static Simulation.Configuration.Parameters;

namespace Client.Hud;

// A level pays at once, but its cards are to be a surprise: the counters leave out what lies face down.
public sealed partial class ResourceUIHandler
{
    private readonly Dictionary<PlayerRewardType, int> _withheld = [];

    public void Withhold(PlayerRewardType type, int amount) => _withheld[type] = GetWithheld(type) + amount;

    /// <summary>Counts it up, as far as it was withheld.</summary>
    public void Reveal(PlayerRewardType type, int amount)
    {
        amount = Math.Min(amount, GetWithheld(type));
        if (amount <= 0) return;

        _withheld[type] -= amount;
        switch (type)
        {
            case PlayerRewardType.Coins: UpdateCoins(amount); break;
            case PlayerRewardType.Notes: UpdateNotes(amount); break;
            case PlayerRewardType.Fuel: UpdateFuel(amount); break;
        }
    }

    public void RevealAll()
    {
        foreach (var (type, amount) in _withheld.ToList()) Reveal(type, amount);
    }

    private int GetWithheld(PlayerRewardType type) => _withheld.GetValueOrDefault(type);
}
