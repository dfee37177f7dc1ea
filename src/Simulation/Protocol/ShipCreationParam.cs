/*
 * Describes a ship to create by ID, type and level, without a position.
 */
namespace Simulation.Protocol;

public class ShipCreationParam : ParamBase
{
    public int ID;
    public int Level;
    public string Type = "";
}
