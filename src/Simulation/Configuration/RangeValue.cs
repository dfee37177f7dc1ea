/*
 * A pair of whole-number bounds, both zero until they are set.
 */
namespace Simulation.Configuration;

public class RangeValue
{
    public int Min;
    public int Max;
}
