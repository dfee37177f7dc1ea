using Art;
using Art.Models;
using Client.Samples;
using Client.Startup;
using Client.Tests.Country;
using Client.Views;
using Client.Widgets;
using Engine.Running;
using Engine.Storage;
using Simulation.Model;

namespace Client.Tests.Views;

/// <summary>The real start world, with everything that shows it.</summary>
internal sealed class LivingQuillow : IDisposable
{
    private const int FramesPerStep = 12;

    private static readonly ArtSource Art = new();

    private readonly Quillow _quillow;

    public LivingQuillow()
    {
        // first of all, as in the game: what the world does at set times begins with its clock
        Timekeeper.ResetAndStartPhysicsFrom(QELLib.Times.Timestamp.Now, isClient: true);
        _quillow = new();
        Resources.Sources.Add(Art);
        TemplateBook.Register();
        ModelTemplates.Register();
        ClientPresenters.InstallViews();
        foreach (var entity in World.DataChildEntityList.ToArray()) entity.CreateClient(createOverlay: false);
        Company = new(World);
    }

    public TestHost Host => _quillow.Host;
    public SandboxData World => _quillow.World;
    public BusyCompany Company { get; }

    /// <summary>Lets the model and what is seen of it go on, and looks at each frame.</summary>
    public void Run(int seconds, Action? look = null)
    {
        for (var frame = 0; frame < seconds * 5 * FramesPerStep; frame++)
        {
            if (frame % FramesPerStep == 0) Timekeeper.PhysicsTick();
            Host.Frame();
            look?.Invoke();
        }
    }

    public void Dispose()
    {
        Resources.Sources.Remove(Art);
        _quillow.Dispose();
    }
}
