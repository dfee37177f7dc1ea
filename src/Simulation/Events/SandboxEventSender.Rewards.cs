/*
 * Gives the sender a set of calls for coins, tickets, fuel, boosters and the like whose bodies are
 * empty, so calling one returns at once without changing the player or the world and without
 * queueing a packet.
 */
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Protocol.Payloads;

namespace Simulation.Events;

/// <summary>Rewards that the server does not grant by itself.</summary>
public partial class SandboxEventSender
{
    public void AddCoins(long amount) { }
    public void AddEventTickets(int amount) { }
    public void AddExperience(int amount) { }
    public void AddFuel(int amount) { }
    public void AddNotes(int amount) { }
    public void PlaceableBuildingCreate(PlaceableBuildingCreationParam data) { }
    public void ProcessTokens(PlayerToken token) { }
    public void StartBooster(string id, int amount, Parameters.PurchasedCurrencyConversion.CustomType type, QelTimespan duration) { }
    public void VehicleCreate(string type, string? variant, int level) { }
}
