/*
 * Carries an ID and name with two numbers, level and simulation version.
 */
namespace Simulation.Protocol.Payloads.Chat;

public sealed class IDNameLevelSimulationVersionParam : ParamBase
{
    public required string ID;
    public int Level;
    public required string Name;
    public int SimulationVersion;
}
