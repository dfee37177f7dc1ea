/*
 * Static calls pass through Active, which drops them until Activate has run, and end in the longer
 * ShowPrompt. That takes a view from GetNextPrompt and lets it show itself. Views are reused, not
 * created for each text: a request with a hash gets back the view that last showed this hash, all
 * others take the next in the ring. InitPool must have filled the pool before anything is shown.
 */
using Client.Startup;
using Client.Widgets;
using Engine.Pointing;
using Engine.Running;
using Engine.Scenes;
using static Client.Hud.Prompts.UIPromptBase;

namespace Client.Hud.Prompts;

/// <summary>Lets short texts float up over the game and fade. Its few views take turns, so the oldest text gives way.</summary>
public sealed partial class UIPromptManager : SceneSingleton<UIPromptManager>
{
    public const float DefaultFontSize = 20;

    private const float AnnouncementSize = 28;
    /// <summary>
    /// All hints share this hash, so there is one at a time. Other callers need different ones, or
    /// their texts and the hints replace each other.
    /// </summary>
    private const int HintID = 0x48494E54;

    private static readonly Vector2 HintOffset = new(0, 50);

    /// <summary>
    /// Both the size of the pool and the length of the ring. After a change InitPool has to run
    /// again, as a larger number would lead past the end of the array; it must be above 0.
    /// </summary>
    public int MaxVisibleCount = 5;
    public UIPrompt[] PromptPool = [];
    public UITextPrompt PromptTemplate = null!;
    public float DefaultShowDuration = 1;
    public float DefaultFadeDuration = 0.2f;
    public Vector2 DefaultMovement = new(28, 28);

    /// <summary>
    /// The view handed out last by the ring; -1 makes the first one 0.
    /// </summary>
    private int _runningIndex = -1;

    /// <summary>Nothing is shown while the game loads.</summary>
    public bool IsActive { get; private set; }

    /// <summary>
    /// Guards the static calls only. Announce and ShowPrompt on the instance show their text even
    /// before Activate.
    /// </summary>
    private static UIPromptManager? Active => Current is { IsActive: true } prompts ? prompts : null;

    [WorldReady(LoadStep.Prompts)]
    public static void Activate() => Current?.IsActive = true;

    // In pixels, less an offset.
    public static Vector2 ScreenCenter(Vector2 offset = default) => Screen.Size / 2 - offset;
    /// <summary>
    /// The offset is subtracted, so a positive Y leads down from the top: 1920 by 1080 with (0, 50)
    /// gives (960, 1030).
    /// </summary>
    public static Vector2 ScreenTopCenter(Vector2 offset = default) => new Vector2(Screen.Size.X / 2, Screen.Size.Y) - offset;
    public static Vector2 ScreenBotCenter(Vector2 offset = default) => new Vector2(Screen.Size.X / 2, 0) - offset;

    /// <summary>In the middle of the screen.</summary>
    public static void Prompt(
        string text, bool updatePos, MoveDirection direction, float showDuration, float fadeDuration, Vector2 moveAmount, float fontSize) =>
        Prompt(ScreenCenter(), text, updatePos, direction, showDuration, fadeDuration, moveAmount, fontSize, hashID: 0);

    /// <summary>At a pixel. It takes the place of an earlier one with the same hash.</summary>
    public static void Prompt(
        Vector3 position, string text, bool updatePos, MoveDirection direction, float showDuration, float fadeDuration, Vector2 moveAmount,
        float fontSize, int hashID = 0) =>
        Active?.ShowPrompt(position, text, isWorld: false, updatePos, direction, showDuration, fadeDuration, moveAmount, fontSize, hashID, useBackground: false);

    public static void Prompt(Vector3 position, string text, bool updatePos = false, bool stickyPosition = false, MoveDirection direction = MoveDirection.Up) =>
        Active?.ShowPrompt(position, text, isWorld: false, updatePos, stickyPosition, direction, useBackground: false);

    /// <summary>
    /// Follows the place by default, so the text stays over it while the camera moves.
    /// </summary>
    public static void PromptWorld(
        Vector3 position, string text, bool updatePos = true, MoveDirection direction = MoveDirection.Up, bool useBackground = false) =>
        Active?.ShowPrompt(position, text, isWorld: true, updatePos, stickyPosition: false, direction, useBackground);

    public static void PromptNotification(
        Vector3 position, string text, bool updatePos, MoveDirection direction, float showDuration, float fadeDuration, Vector2 moveAmount, float fontSize) =>
        Prompt(position, text, updatePos, direction, showDuration, fadeDuration, moveAmount, fontSize, hashID: 0);

    /// <summary>Beside the pointer, in answer to a click that did nothing. Another one takes its place.</summary>
    public static void Hint(Term text) => Active?.ShowPrompt(
        Pointer.Position + HintOffset, text.Text, isWorld: false, updatePos: false, MoveDirection.Up, showDuration: 2.5f, fadeDuration: 0.2f,
        moveAmount: new(0, 10), fontSize: 24, hashID: HintID, useBackground: true);

    public void ShowPrompt(Vector3 position, string text, bool isWorld, bool updatePos, bool stickyPosition, MoveDirection direction, bool useBackground) =>
        ShowPrompt(position, text, isWorld, updatePos, direction, DefaultShowDuration, DefaultFadeDuration, DefaultMovement, DefaultFontSize, 0, useBackground);

    public void ShowPrompt(
        Vector3 position, string text, bool isWorld, bool updatePos, MoveDirection direction, float showDuration, float fadeDuration,
        Vector2 moveAmount, float fontSize, int hashID, bool useBackground)
    {
        var prompt = GetNextPrompt(hashID);
        prompt.Object.SetParent(Object);
        prompt.SetAndShow(position, text, isWorld, updatePos, direction, showDuration, fadeDuration, moveAmount, fontSize, hashID, useBackground);
    }

    /// <summary>At the top, where it covers neither windows nor counters. It takes the place of an earlier one with the same hash.</summary>
    public void Announce(string text, float showSeconds, float fadeSeconds, int hashID = 0)
    {
        // The hidden template serves as a ruler. The views in the pool are copies made earlier, so
        // its new text and size show nowhere.
        var (room, ruler) = (HeadRoom.Find(), PromptTemplate.Text);
        (ruler.FontSize, ruler.Text) = (AnnouncementSize, text);
        // Shrinks a text that is too wide, but enlarges none: 800 wide in a room of 600 gives 28 *
        // 0.75 = 21.
        var size = AnnouncementSize * MathF.Min(1, room.Width / ruler.PreferredWidth);
        ShowPrompt(
            room.Middle, text, isWorld: false, updatePos: false, MoveDirection.Up, showSeconds, fadeSeconds, new(0, 15), size, hashID, useBackground: true);
    }

    /// <summary>Announcements make room when a window opens or pushes the counters together.</summary>
    public void MakeRoom(int hashID) => Array.Find(PromptPool, prompt => prompt.HashID == hashID)?.Object.Position = HeadRoom.Find().Middle;

    public UIPrompt GetNextPrompt(int hashID)
    {
        // Views without a hash hold 0, so a search for 0 would find one of them again and again
        // and the ring would stand still.
        if (hashID != 0 && Array.Find(PromptPool, prompt => prompt.HashID == hashID) is { } same)
        {
            // Completing the old sequence hides the view; SetAndShow then shows it anew.
            same.ForceEnd();
            return same;
        }
        // With five views this runs 0 to 4 and then 0 again, so a sixth text takes the first view
        // even if that is still visible. SetAndShow also overwrites its hash, and the earlier hash
        // no longer finds it.
        _runningIndex = (_runningIndex + 1) % MaxVisibleCount;
        return PromptPool[_runningIndex];
    }

    public void InitPool()
    {
        // Removes the views of an earlier call, so that the pool can be built again with another
        // size.
        foreach (var prompt in PromptPool) prompt.Object.Destroy();
        PromptPool = [.. Enumerable.Range(0, MaxVisibleCount).Select(_ => PromptTemplate.Copy(Object))];
    }
}
