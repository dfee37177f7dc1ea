/*
 * Scales amounts by a fixed factor, whatever the player's level. Vehicles, boosters and
 * decorations can't be multiplied, so they keep their base value and log an error.
 */
using Simulation.Model;

namespace Simulation.Rewards;

public class MultiplierRewardModifier : RewardModifier
{
    /// <summary>
    /// The default of 1 leaves ordinary amounts as they are, and 0 turns them into nothing.
    /// </summary>
    public float Multiplier = 1;

    public override RewardModifier Copy() => new MultiplierRewardModifier { Multiplier = Multiplier };

    public override int Scale(CoinsReward reward, SandboxData sandbox, int value) => Multiply(value);
    public override int Scale(CoinsByNoteValueReward reward, SandboxData sandbox, int value) => Multiply(value);
    public override int Scale(EventTicketsReward reward, SandboxData sandbox, int value) => Multiply(value);
    public override int Scale(NotesReward reward, SandboxData sandbox, int value) => Multiply(value);
    public override int Scale(FuelReward reward, SandboxData sandbox, int value) => Multiply(value);
    public override int Scale(PlayerXpReward reward, SandboxData sandbox, int value) => Multiply(value);
    public override BoosterRewardData Scale(BoosterReward reward, SandboxData sandbox) => KeepValue(reward, sandbox, "Multiplying");
    /// <summary>
    /// Logs and carries on, where a level modifier throws for the same reward.
    /// </summary>
    public override VehicleRewardData Scale(VehicleReward reward, SandboxData sandbox) => KeepValue(reward, sandbox, "Multiplying");
    public override VehicleRewardData Scale(AnyVehicleReward reward, SandboxData sandbox) => KeepValue(reward, sandbox, "Multiplying");
    public override BoosterRewardData Scale(AnyBoosterReward reward, SandboxData sandbox) => KeepValue(reward, sandbox, "Multiplying");
    public override DecorationRewardData Scale(DecorationReward reward, SandboxData sandbox) => KeepValue(reward, sandbox, "Multiplying");

    /// <summary>
    /// Halves go to the even neighbour: 5 times 0.5 is 2.5 and gives 2, but 3 times 0.5 is 1.5 and
    /// also gives 2. The product is a float, so amounts above about 16.7 million can lose single
    /// units.
    /// </summary>
    private int Multiply(int value) => (int)MathF.Round(value * Multiplier);
}
