/*
 * Builds the console's window and ties its keys to the console's own methods. The component sits
 * on the frame's holder, while Parent is the frame's own object. The key for the screen and the
 * frame rate beside it also hang on the holder, not in the frame's content.
 */
using Client.Interface.Navigation;
using Client.Interface.Tooltips;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Logs;

namespace Client.Diagnostics;

public sealed partial class UIConsole
{
    /// <summary>
    /// Also sets where the log begins, one Frame.Gap further right, so both plates move together
    /// when it changes.
    /// </summary>
    private const float FactsWidth = 400;

    public static UIConsole Create(Spot parent)
    {
        var frame = Frame.Wide(parent, "Cheats/CONSOLE", "Console");
        var console = new UIConsole { Parent = frame.Object, GameUIState = GameState.Modal };
        // Both this key and the area beside must exist in a wide frame, or building the console
        // fails here.
        frame.CloseKey!.Calling(console.Hide);
        frame.Beside!.Clicked.Bind(console.Hide);

        var facts = Part.Plate(frame.Content, "card").Along(Edge.Left, 0, FactsWidth);
        console.Info = TextStyle.Body.WriteLines(facts).Inset(18);
        var log = ScrollArea.Create(Part.Plate(frame.Content, "tooltip").Tinted(Palette.Ink).Filling(left: FactsWidth + Frame.Gap)).Inset(10);
        console.Logs = (TextStyle.Small with { Color = Color.White }).WriteLines(log.Content);
        console.LogScroll = log.Scroll;

        var pause = frame.AddKey(Tone.Blue).Calling(console.ToggleLogsPause);
        (console.ToggleLogging, console.PauseLogsText) = (pause.Button, pause.Caption);
        // This key was added without a term, so its caption is written here and kept for later
        // changes.
        console.PauseLogsText.Text = "Logs On";
        console.SendLogs = frame.AddKey(Tone.Blue, "Options/SEND").Calling(console.SendScreenshotLog).Button;
        console.FpsToggle = frame.AddKey(Tone.Blue, "Cheats/FRAME_RATE").Calling(console.ToggleFPS).Button;
        console.CheatsButton = frame.AddKey(Tone.Orange, "Cheats/TITLE").Calling(console.OpenCheats).Button;

        var key = Key.CreateSquare(frame.Holder, Tone.Grey, "Console").At(Alignment.LowerCenter, 0, 4, 44, 44).WithName("Cheats/CONSOLE");
        console.OnScreenButton = key.Calling(console.OnScreenButtonClick).Button;
        // Starting at 54, the text clears the 44 wide key by 10.
        console.FpsText = (TextStyle.Key with { Size = 26 }).Write(key).At(Alignment.LowerLeft, 54, 0, 400, 60).Free();
        // Added after the label, because the updater looks for it on its own object when created.
        console.FpsText.Object.Add<FPSTextUpdater>();
        return frame.Holder.Add(console);
    }

    [Preview("console")]
    private static void ShowSample()
    {
        var console = Sample.Screen<UIConsole>();
        // Messages go straight to the handler, one of each of three types, so the preview needs no
        // real log entries.
        LogMessageReceived("The world is loaded", "", LogType.Log);
        LogMessageReceived("The server is slow to answer", "", LogType.Warning);
        LogMessageReceived("A lorry has lost its road", "", LogType.Error);
        console.Parent.SetActive(true);
        console.UpdateInfo();
    }
}
