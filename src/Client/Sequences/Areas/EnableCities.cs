/*
 * Enables the view of each city that has one, and completes within its own start.
 */
using Client.Views;
using Simulation.Model;

namespace Client.Sequences.Areas;

public sealed class EnableCities(SandboxAreaData area) : SequenceStep
{
    public override void ExecuteActions()
    {
        foreach (var city in area.Cities) city.ClientScript?.Enable();
        Complete();
    }
}
