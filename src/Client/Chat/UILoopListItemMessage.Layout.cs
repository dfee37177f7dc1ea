/*
 * Builds a chat row in code and fits its bubble to the line it shows. Create lays out avatar,
 * bubble and labels and adds the row component to their box. PlaceBubble runs each time a line is
 * put in, after its texts are set, and picks sprite, width and side by who wrote it.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Chat;

public sealed partial class UILoopListItemMessage
{
    // The widths are fixed, because a row needs its height before any layout has run.
    private const float RowWidth = 556, WidestBubble = 452, AvatarSize = 56, AvatarRoom = 66, Margin = 14, TimeWidth = 56, TextMargin = 15;

    private static readonly Color NameColorSelf = Palette.Speaker, NameColorFriend = Palette.EdgeOn(Tone.Green), NameColorNone = Palette.SoftInk;

    public static UILoopListItemMessage Create(Spot parent)
    {
        var rect = Part.Box(parent, "message").At(Alignment.UpperCenter, 0, 0, RowWidth, 96);
        var avatar = Part.Box(rect, "avatar").At(Alignment.UpperLeft, 0, 0, AvatarSize, AvatarSize);
        var bubble = Part.Plate(rect, "tab").Along(Edge.Left, AvatarRoom, WidestBubble);
        var row = new UILoopListItemMessage { MessageRect = rect, AvatarParent = avatar, MessageBackgroundImage = bubble };

        row.ProfileBorderImage = Part.Picture(avatar, "round").Filling();
        row.Logo = UICompanyLogoElement.Create(row.ProfileBorderImage).Inset(3);
        row.PlayerLevelText = LevelMark.Shield(avatar, 34).At(Alignment.LowerRight, -8, -10).Number;
        row.MessageButton = bubble.Clickable(growth: 0);
        // The right margin leaves TimeWidth free, so a long name doesn't run under the time.
        row.PlayerText = TextStyle.Caption.Write(bubble).ForPlayerText().Across(Edge.Top, 6, 25, Margin, Margin + TimeWidth);
        row.TimestampText = TextStyle.Small.Write(bubble, alignment: Alignment.MiddleRight).At(Alignment.UpperRight, Margin, 6, TimeWidth, 25);
        row.MessageText = TextStyle.Body.WriteLines(bubble, alignment: Alignment.MiddleLeft).ForPlayerText().Filling(Margin, Margin, 30, 6);
        return rect.Object.Add(row);
    }

    [Template("view/Message")]
    private static SceneObject CreateAlone()
    {
        // Create needs a parent to build under, so a temporary one serves and the finished row is
        // then detached from it.
        var row = Create(new SceneObject("nursery")).Object;
        row.SetParent(null, keepWorld: false);
        return row;
    }

    /// <summary>A player's bubble is as wide as its words need it.</summary>
    private void PlaceBubble(bool isSystem, bool isOwn)
    {
        MessageBackgroundImage.Sprite = new(isSystem ? "plate/notice" : isOwn ? "plate/own" : "plate/tab");
        if (isSystem)
        {
            // A system line has no name above it, so its text starts near the top and leaves room
            // for the time at its right instead.
            MessageBackgroundImage.Filling();
            MessageText.Filling(Margin, Margin + TimeWidth, 6, 6);
            return;
        }

        // The bubble must hold both the text and the name with the time beside it. Text 100 wide
        // and a name of 80 give max(100, 80 + 56) = 136, plus 32 for the margins makes 168. Longer
        // lines stop at 452.
        var words = MathF.Max(MessageText.PreferredWidth, PlayerText.PreferredWidth + TimeWidth);
        MessageBackgroundImage.Along(isOwn ? Edge.Right : Edge.Left, AvatarRoom, MathF.Min(WidestBubble, words + 2 * Margin + 4));
        // Set anew for each player's line, since a reused row may have held a system line with
        // other margins.
        MessageText.Filling(Margin, Margin, 30, 6);
        AvatarParent.At(isOwn ? Alignment.UpperRight : Alignment.UpperLeft);
    }
}
