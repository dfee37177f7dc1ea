/*
 * Adds a transportable, as text, to an integer ID; left unset, it is empty and not null.
 */
namespace Simulation.Protocol;

public class RequestParam : IDParam<int>
{
    public string Transportable = "";
}
