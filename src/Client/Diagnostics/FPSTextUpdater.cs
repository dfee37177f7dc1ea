/*
 * Gathers unscaled frame time and rewrites the label whenever half a second has built up. The
 * label is looked up once, in OnCreated, so one that is added later isn't found and OnFrame keeps
 * returning early.
 */
using Engine.Application;
using Engine.Interface;
using Engine.Scenes;
using Engine.Time;
using Simulation.Model;
using Simulation.Players;

namespace Client.Diagnostics;

/// <summary>Writes the frame rate, the version and the game's time into the label on its object.</summary>
public sealed class FPSTextUpdater : Component
{
    public const string GoodHexColor = "#00ff00", NeutralHexColor = "#ffff00", BadHexColor = "#ff0000";
    public const float BadLimit = 10, NeutralLimit = 25, UpdateFreqSec = 0.5f;

    private Label? _text;
    private float _updateTimer;

    /// <summary>The time by the player's clock.</summary>
    internal static string GameTime =>
        (PlayerData.Client is { } player ? Timekeeper.CurrentPhysicsStamp + player.UTCOffset : default).ToStringISO8601Seconds();

    protected override void OnCreated() => _text = Get<Label>();

    protected override void OnFrame()
    {
        if (_text is null) return;
        _updateTimer += Clock.UnscaledDelta;
        if (_updateTimer < UpdateFreqSec) return;

        // The surplus is dropped, not carried over: with frames of 0.2 s the text changes every
        // 0.6 s.
        _updateTimer = 0;
        var average = Timekeeper.FPSAverage;
        // Limits belong to the better colour: 9.9 is red, 10 is yellow, 25 is green.
        var color = average < BadLimit ? BadHexColor : average < NeutralLimit ? NeutralHexColor : GoodHexColor;
        _text.Text = $"FPS: <mspace=0.8em>{Timekeeper.FPS:00}</mspace> AVG: <mspace=0.8em><color={color}>{average:00}</color></mspace> "
            + $"\n<size=50%><mspace=0.7em>{App.Version} ({BuildManifest.Manifest.buildNumber}) {GameTime}</mspace></size>";
    }
}
