/*
 * Carries a level alone and is left open for subclasses.
 */
namespace Simulation.Protocol.Payloads;

public class LevelParam : ParamBase
{
    public int Level;
}
