using NUnit.Framework.Interfaces;

namespace Play.Tests;

/// <summary>A test that plays the real game. Whatever it asserts itself, it also fails on all that its pilot has noted on the way.</summary>
public abstract class PlayedTest
{
    private Pilot? _pilot;

    [TearDown]
    public void EndGame()
    {
        using var pilot = _pilot;
        _pilot = null;
        var result = TestContext.CurrentContext.Result;
        if (result.Outcome.Status != TestStatus.Failed) pilot?.Finish();
        else if (result.Message?.Contains(nameof(PilotException)) != true) TestContext.Out.WriteLine(pilot?.Fail("The game when the test failed").Message);
    }

    /// <summary>In the world of a grown company.</summary>
    protected Pilot Start(int company) => Start(new PilotOptions { Company = company });

    /// <summary>A game that this test has started before comes to its end first.</summary>
    protected Pilot Start(PilotOptions options)
    {
        using (var before = _pilot)
        {
            _pilot = null;
            before?.Finish();
        }
        return _pilot = new(options);
    }
}
