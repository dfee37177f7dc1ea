/*
 * Tests whether the player or world is in a state that the configuration asks for. Callers hold a
 * GameStateRequirement and call IsMet with the sandbox, and the runtime type picks the test.
 * Requirements about numbers only count something in their IsMet and leave the verdict to Compare
 * in CountRequirement. GameStateRequirementJsonProxy carries a requirement through JSON without
 * losing its derived type.
 */
using Newtonsoft.Json;
using Simulation.Model;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>Something about the player or the world that a bundle asks for; by itself it is always met.</summary>
    public class GameStateRequirement
    {
        public virtual bool IsMet(SandboxData sandbox) => true;
    }

    public class LevelRangeGameStateRequirement : GameStateRequirement
    {
        public int EndLevel;
        public int StartLevel;

        /// <summary>
        /// Both ends belong to the range: with 5 and 10, levels 5 and 10 pass while 4 and 11 fail.
        /// The sandbox must already have a player.
        /// </summary>
        public override bool IsMet(SandboxData sandbox) => sandbox.Player!.LevelInfo.Level is var level && StartLevel <= level && level <= EndLevel;
    }

    /// <summary>The player has bought nothing in the store.</summary>
    public class NoPurchasesGameStateRequirement : GameStateRequirement
    {
        public override bool IsMet(SandboxData sandbox) => !sandbox.Player!.HasPaidInStore;
    }

    public class SpecificPurchasesRequirement : GameStateRequirement
    {
        public string ID = "";
        public CheckType Type;

        /// <summary>
        /// The ID must match exactly, and one purchase is enough. A value outside the two check
        /// types counts as met.
        /// </summary>
        public override bool IsMet(SandboxData sandbox) => Type switch
        {
            CheckType.Product => sandbox.Player!.Purchases.Exists(purchase => purchase.ProductID == ID),
            CheckType.Bundle => sandbox.Player!.Purchases.Exists(purchase => purchase.BundleID == ID),
            _ => true,
        };

        public enum CheckType { Product, Bundle }
    }

    public class CountRequirement : GameStateRequirement
    {
        public CountComparison Comparison;
        public int Count;

        /// <summary>
        /// The count found stands on the left and the configured Count on the right, so MoreThan
        /// with Count 3 needs at least 4.
        /// </summary>
        public bool Compare(int count) => Comparison switch
        {
            CountComparison.EqualTo => count == Count,
            CountComparison.LessThan => count < Count,
            CountComparison.MoreThan => count > Count,
            CountComparison.EqualOrLess => count <= Count,
            CountComparison.EqualOrMore => count >= Count,
            CountComparison.IsNot => count != Count,
            _ => throw new ArgumentOutOfRangeException(nameof(count), Comparison, "unknown comparison"),
        };

        public enum CountComparison { EqualTo, LessThan, MoreThan, EqualOrLess, EqualOrMore, IsNot }
    }

    /// <summary>How many things of a type the player owns.</summary>
    public class TypeCountRequirement<T> : CountRequirement
    {
        public string OwnedType = "";
    }

    public class ShipTypeRequirement : TypeCountRequirement<ShipInfo>
    {
        public override bool IsMet(SandboxData sandbox) => Compare(sandbox.ShipList.Count(ship => ship.TypeInfo.Type == OwnedType));
    }

    public class SeaportCountRequirement : CountRequirement
    {
        public override bool IsMet(SandboxData sandbox) => Compare(sandbox.Seaports.Count);
    }

    public class TimestampRangeRequirement : GameStateRequirement
    {
        public Timestamp End;
        public Timestamp Start;

        public override bool IsMet(SandboxData sandbox) => Start <= Timekeeper.CurrentPhysicsStamp && Timekeeper.CurrentPhysicsStamp <= End;
    }

    public class GameStateRequirementJsonProxy
    {
        /// <summary>
        /// Auto makes Json.NET honour a $type entry in the data. Without it a derived requirement
        /// would be read as the base class, whose IsMet is true for everybody.
        /// </summary>
        [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public GameStateRequirement GameStateRequirement = new();
    }
}
