/*
 * Loads the game's own parameters and start scene from the asset folder, runs that world for a
 * while and checks that saving it loses nothing. SetUp fills global state (Resources, Parameters,
 * Timekeeper) that TearDown empties again, so the test must not run beside others that use the
 * same statics. The JSON is compared twice: leniently with the asset through Differences, then as
 * exact text after a reload.
 */
using Engine.Running;
using Engine.Storage;
using Newtonsoft.Json.Linq;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;

namespace Simulation.Tests.Model;

/// <summary>The world that every player starts with, under the game's own rules.</summary>
public sealed class StartWorldTests
{
    private readonly AssetFolder _assets = AssetFolder.Find()!;
    private TestHost _host = null!;

    [SetUp]
    public void SetUp()
    {
        _host = new();
        // The asset folder has to be registered before GetFromJsonAsset, which reads the
        // parameters through it.
        Resources.UnloadAll();
        Resources.Sources.Add(_assets);
        Parameters.Current = Parameters.GetFromJsonAsset();
        Timekeeper.ResetAndStartPhysicsFrom(TestWorld.Start, isClient: true);
    }

    [TearDown]
    public void TearDown()
    {
        Resources.Sources.Remove(_assets);
        Resources.UnloadAll();
        Parameters.Current = null!;
        SandboxData.Client = null;
        _host.Dispose();
    }

    [TestCase(true)]
    [TestCase(false)]
    public void ItRunsAndIsWrittenBackAsItWas(bool isClient)
    {
        var original = JObject.Parse(ResourcesHelper.LoadAssetString(Parameters.SceneBootstrapAssetPrefix + SandboxData.SandboxSceneName)!);
        var sandbox = new SandboxData(Parameters.GetSandboxBootstrap()!, NewPlayer(), isClient);
        var written = JObject.Parse(JSON.To(new SandboxData.Serialized(sandbox)));
        // A property missing from the copy reaches Differences as null and is reported, as is a
        // shorter array; two floats may differ by less than 0.01.
        Assert.That(Differences(original, written), Is.Empty);

        for (var i = 0; i < 1500; i++)
        {
            // The sandbox is ticked directly, so the clock is moved by hand first. 1500 steps of
            // 200 ms make five minutes.
            Timekeeper.CurrentPhysicsStamp += Timekeeper.StepInterval;
            sandbox.PhysicsTick(Timekeeper.StepInterval);
        }

        var text = JSON.To(new SandboxData.Serialized(sandbox));
        var again = new SandboxData(JSON.From<SandboxData.Serialized>(text)!, NewPlayer(), isClient);
        Assert.That(JSON.To(new SandboxData.Serialized(again)), Is.EqualTo(text));
    }

    private static PlayerData NewPlayer() => new(new() { ID = "TESTER", Fuel = 1000 }, isClient: false);

    /// <summary>Everything that the original names and the copy has otherwise. The copy may say more.</summary>
    private static IEnumerable<string> Differences(JToken original, JToken? copy) => (original, copy) switch
    {
        (JObject from, JObject to) => from.Properties().SelectMany(property => Differences(property.Value, to[property.Name])),
        (JArray from, JArray to) when from.Count <= to.Count => from.SelectMany((item, i) => Differences(item, to[i])),
        (JValue from, JValue to) when from.Equals(to) || (from.Type, to.Type) is (JTokenType.Float, JTokenType.Float)
            && Math.Abs((float)from - (float)to) < 0.01f => [],
        _ => [$"{original.Path}: {original} became {copy}"],
    };
}
