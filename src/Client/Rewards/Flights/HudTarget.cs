namespace Client.Rewards.Flights;

/// <summary>The parts of the HUD that rewards fly to; the counters first, as in <see cref="ParticleAttractorHelper.ResourceHUDType"/>.</summary>
public enum HudTarget { Coins, Notes, Fuel, Drivers, Tokens, Garage, Build, Inventory, Level }
