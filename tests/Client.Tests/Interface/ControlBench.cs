/*
 * Gives each test of a control a new host with English texts and a tooltip manager, and clears up
 * after it. OpenScreen runs before a test and CloseScreen after it, also when the test has failed.
 * Languages, parameters, players and resource sources are static state, so whatever a test changes
 * there has to be put back in CloseScreen. The helpers place a key, measure a part and move the
 * mouse by way of Host.
 */
using Client.Interface.Tooltips;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Engine.Storage;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;

namespace Client.Tests.Interface;

/// <summary>An empty screen with the tooltips over it, and a mouse.</summary>
public abstract class ControlBench
{
    protected static readonly Vector2 Nowhere = new(3, 3);

    /// <summary>
    /// Held in a field because CloseScreen has to remove the same instance that OpenScreen added.
    /// </summary>
    private readonly AssetFolder _assets = AssetFolder.Find()!;

    protected TestHost Host { get; private set; } = null!;
    protected static SceneObject Page => Canvases.For(ScreenOrder.Dialogs);
    protected static UITooltip? OpenTooltip => UITooltipManager.Instance.Tooltip;

    /// <summary>The text of the open tooltip.</summary>
    protected static string? Said => OpenTooltip?.TooltipText!.Text;

    [SetUp]
    public void OpenScreen()
    {
        Host = new();
        Resources.Sources.Add(_assets);
        Texts.Language = "English";
        Texts.Reload();
        UITooltipManager.Create(Canvases.For(ScreenOrder.Tooltips));
    }

    [TearDown]
    public void CloseScreen()
    {
        // Tests may leave these static flags set, and the next test would then start with them.
        TutorialTrigger.IsActive = GameInputManager.IgnorePendingState = false;
        Texts.Language = "English";
        (SandboxData.Client, PlayerData.Client) = (null, null);
        Parameters.Current = null!;
        Resources.Sources.Remove(_assets);
        Resources.UnloadAll();
        Host.Dispose();
    }

    protected static Key AddKey(float x = 0, float y = 0) => Key.Create(Page, Tone.Blue, "key").At(Alignment.MiddleCenter, x, y, 200, 50);

    /// <summary>In pixels.</summary>
    protected static Rect PlaceOf(Component part)
    {
        // The rectangle is in the part's own coordinates, so two opposite corners are carried over
        // to the world. The result is upright and would not fit a rotated part.
        var rect = part.Get<UiRect>()!.Rect;
        Vector2 low = part.Object.ToWorld(rect.Min), high = part.Object.ToWorld(rect.Max);
        return Rect.FromEdges(low.X, low.Y, high.X, high.Y);
    }

    /// <summary>By somebody who has read what the last click brought.</summary>
    protected void Click(Component part)
    {
        Host.Run(0.4f);
        // The point is taken after the wait, so a part that moved in the meantime is still hit.
        Click(Host.PointOf(part.Object));
    }

    /// <summary>At once, as the second half of a double click.</summary>
    protected void Click(Vector2 point)
    {
        Host.Press(point);
        Host.Release();
        Host.Frame();
    }

    /// <summary>
    /// Nothing is pressed. The pointer just stays on the part while the time runs, as a tooltip
    /// needs.
    /// </summary>
    protected void RestOn(Component part, float seconds = 0.5f)
    {
        Host.MoveTo(Host.PointOf(part.Object));
        Host.Run(seconds);
    }
}
