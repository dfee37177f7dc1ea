using Simulation.Configuration;

namespace Client.Hud;

/// <summary>Shell: the badges of the boosters that run.</summary>
public sealed partial class PlayerBoostHolder : SceneSingleton<PlayerBoostHolder>
{
    public PlayerBoost? GetBoosterByType(Parameters.PurchasedCurrencyConversion.CustomType customType) => null;
    public void UpdateBoosts() { }
}
