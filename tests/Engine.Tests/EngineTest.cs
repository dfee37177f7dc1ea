using Engine.Running;

namespace Engine.Tests;

/// <summary>Gives each test an engine of its own.</summary>
public abstract class EngineTest
{
    protected TestHost Host { get; private set; } = null!;

    [SetUp]
    public void StartEngine() => Host = new TestHost();

    [TearDown]
    public void StopEngine() => Host.Dispose();
}
