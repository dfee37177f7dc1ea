using Simulation.Catalog;

namespace Simulation.Tests.Harbour;

/// <summary>Captains call cities and cargo by their names, which come with the game.</summary>
[SetUpFixture]
public sealed class Names
{
    [OneTimeSetUp]
    public void Load()
    {
        using var files = new GameFiles();
        _ = ObjectParams.Current;
    }
}
