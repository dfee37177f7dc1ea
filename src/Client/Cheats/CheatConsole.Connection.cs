/*
 * Gives the cheat console its hold on the server link and the clock: saving, switching between
 * remote and local, holding back network traffic, fetching another company and changing the time
 * scale. Both connection keys end in Connect, which switches, marks the key in use and shows the
 * time slider only for a local link. ConnRemote puts the pace back to normal first, as the slider
 * is then out of reach.
 */
using System.Globalization;
using Client.Connection;
using Client.Diagnostics;
using Client.Services.Platform;
using Client.Widgets;
using Engine.Interface;
using Engine.Time;
using Simulation.Model;
using Simulation.Protocol;

namespace Client.Cheats;

// The link to the server, and the pace of time.
public sealed partial class CheatConsole
{
    /// <summary>
    /// NormalPace is the slider step at which time runs at scale 1. Both ID lengths are themselves
    /// allowed.
    /// </summary>
    private const int NormalPace = 4, ShortestID = 6, LongestID = 10;

    public Slider timeSlider = null!;
    public Label timescaleText = null!;
    public Key connRemote = null!, connLocal = null!, disableIPv4 = null!, blockNetworkButton = null!;
    public TextField getSandboxInputText = null!;

    public static void AutoSave() => DoSave();

    public static void DoSave()
    {
        if (SimulatorClientProtocol.Instance is not { } link)
        {
            LogWarningNoTrace("cannot save without network connection");
            return;
        }
        link.SendAutoSave();
        LogNoTrace("save request sent");
    }

    public static void TestSendException() => throw new InvalidOperationException("Foobar!");

    public void SendScreenshotLog()
    {
        if (ClientConnectionManager.LocalMode) LogNoTrace(ScreenshotLog.LocalRefusal);
        else StartRoutine(ScreenshotLog.Send(Close, Open, static line => LogNoTrace(line), static line => LogNoTrace(line)));
    }

    /// <summary>Asks for a copy of another player's company in place of this one.</summary>
    public void GetSandboxState(bool fromRelease)
    {
        if (getSandboxInputText.Text.Length == 0) return;

        // The length is judged after cleaning: "ab-12 3" becomes "AB123", five characters, and is
        // refused as short.
        var id = ReadPlayerID(getSandboxInputText);
        if (id.Length < ShortestID) LogNoTrace("short player id, skipping");
        else if (id.Length > LongestID) LogNoTrace("long player id, skipping");
        else if (SandboxData.Client?.Connections is not [var link, ..]) LogNoTrace("not connected");
        else
        {
            // The request goes over the first connection. The field is emptied only here, so a
            // refused ID stays to be corrected.
            LogNoTrace("trying to fetch sandbox from player");
            getSandboxInputText.Text = "";
            link.SendStateSet(id, fromRelease);
            Close();
        }
    }

    public void ConnRemote()
    {
        timeSlider.Value = NormalPace;
        ChangeTimescale();
        Connect(isLocal: false);
    }

    public void ConnLocal() => Connect(isLocal: true);
    /// <summary>
    /// Without a connection manager the key simply shows as not chosen.
    /// </summary>
    public void DisableIPv4() => disableIPv4.IsChosen = ClientConnectionManager.Instance?.ToggleIPv4Disabled() == true;

    public void ToggleBlockNetwork()
    {
        // Lifting the block runs the delayed actions in the order they were queued. BlockNetwork
        // is asked again before each, so an action that sets the block anew leaves the rest
        // waiting.
        BlockNetwork = !BlockNetwork;
        blockNetworkButton.IsChosen = BlockNetwork;
        while (!BlockNetwork && NetworkConnection.DelayedActions.TryDequeue(out var happening)) happening();
    }

    public void ChangeTimescale()
    {
        var step = timeSlider.Value;
        // Above the normal step each step doubles the pace, below it the pace falls evenly to a
        // standstill. Step 6 gives 2^2 = 4, step 4 gives 1, step 2 gives 0.5 and step 0 gives 0.
        var scale = step > NormalPace ? MathF.Pow(2, step - NormalPace) : step / NormalPace;
        Clock.Scale = scale;
        timescaleText.Text = "Time scale: " + scale.ToString(scale >= 1 ? "F0" : "F2", CultureInfo.InvariantCulture);
    }

    public void SignInWithApple()
    {
        Close();
        ClientSignIn.Login();
    }

    private void Connect(bool isLocal)
    {
        timeSlider.SetActive(isLocal);
        ClientConnectionManager.Instance?.ConnectRemoteOrLocal(isLocal);
        // Reads LocalMode back from the manager, so it has to follow the switch.
        UpdateConnectButtons();
        Close();
        LogNoTrace(isLocal ? "connecting local" : "connecting remote");
    }

    private void UpdateConnectButtons() => (connLocal.IsChosen, connRemote.IsChosen) = (ClientConnectionManager.LocalMode, !ClientConnectionManager.LocalMode);
}
