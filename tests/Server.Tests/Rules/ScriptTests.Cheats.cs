/*
 * Lists the script's steps that need a player with cheats, and names the packet types that would
 * end the company. CheatsRows starts with the cheat word, and the later rows rely on it, among
 * them the moderation rows and project endings that are spliced in from their own lists. Some rows
 * carry two delegates, where the first changes the world directly and the second sends the packet.
 */
using Simulation.Configuration;
using Simulation.Players;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Tests.Rules;

public sealed partial class ScriptTests
{
    /// <summary>They end the company that the script plays; <see cref="Players.AccountTests"/> has them.</summary>
    private static Types[] Endings => [Types.DeletePlayer, Types.PlayerResetProgressCheat, Types.StateSet];

    /// <summary>
    /// PlayerResetOrEnableCheats has to stay first. In the trade row, FindIndex looks for a slot
    /// with a ship and gives -1 if there is none, which is why AcceptDeal is handed over along with
    /// it. The experience row adds 5 to the city and sends the same 5, so the two numbers must
    /// change together.
    /// </summary>
    private static Row[] CheatsRows() =>
    [
        new(Types.PlayerResetOrEnableCheats, world => world.SendEvent.PlayerResetOrEnableCheats(Duet.CheatWord), answers: "CheatStatusChanged"),
        new(Types.PlayerCheatResources, world => world.SendEvent.PlayerCheatResources(100_000, Currency.Notes, 0)),
        new(Types.PlayerCheatResources, world => world.SendEvent.PlayerCheatResources(-70, Currency.Coins, 9)),
        new(Types.CityExperienceCheat, world => City(world).Experience += 5, world => world.SendEvent.CityExperienceCheat(City(world), 5)),
        new(Types.ClearAdCooldowns, world => world.SendEvent.ClearAdCooldowns()),
        new(Types.TradeDealRequestForceComplete, AcceptDeal, world =>
            world.SendEvent.TradeDealRequestForceComplete(world.Seaports[0].ID, world.Seaports[0].TradeSlots.FindIndex(slot => slot.Ship is not null))),
        new(Types.VoyageForceComplete, world => world.SendEvent.VoyageForceComplete(world.ShipList[0].ID)),
        new(Types.VehicleLoseFuelAll, world => world.SendEvent.VehicleLoseFuelAll(new())),
        new(Types.ContractCompleted, world => world.SendEvent.ContractCompleted(2)),
        new(Types.ContractFailed, world => world.SendEvent.ContractFailed(2)),

        new(Types.OfferReset, world => world.SendEvent.OfferReset()),
        new(Types.DeveloperGiftUnClaimed, world => world.Player!.DeveloperGiftsClaimed[Parameters.DeveloperGift.June2024] = false,
            world => world.SendEvent.DeveloperGiftUnClaimed(Parameters.DeveloperGift.June2024)),
        .. ModerationRows(),
        .. ProjectEndRows(),
        new(Types.DropCoins, world => world.SendEvent.DropCoins()),
        new(Types.DropNotes, world => world.SendEvent.DropNotes()),
        new(Types.DropFuel, world => world.SendEvent.DropFuel()),
    ];
}
