/*
 * Carries a facility's ID with the upgrade's cost and its time.
 */
namespace Simulation.Protocol.Payloads.Places;

public sealed class FacilityUpgradeParam : ParamBase
{
    public int Cost;
    public int ID;
    public Timestamp UpgradeTimestamp;
}
