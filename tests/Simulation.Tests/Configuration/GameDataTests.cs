/*
 * Loads the real data through GameFiles and demands that ParametersCheck finds no problem, that no
 * error is logged and that the starting world has cities.
 */
using Simulation.Configuration;

namespace Simulation.Tests.Configuration;

/// <summary>The data files that come with the game.</summary>
public class GameDataTests
{
    [Test]
    public void TheGamesDataHasNoMistakes()
    {
        using var files = new GameFiles();

        Assert.That(ParametersCheck.Find(), Is.Empty);
        Assert.That(files.Errors, Is.Empty);
    }

    [Test]
    public void ANewCompanyHasAWorld()
    {
        using var files = new GameFiles();

        Assert.That(Parameters.GetSandboxBootstrap()?.Cities, Is.Not.Empty);
    }
}
