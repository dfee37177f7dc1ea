/*
 * Fills a reusable chat row with a line and passes its taps on to the list. SetItemData takes down
 * the row's menu, then SetInfo writes texts, author and bubble and computes the height;
 * SetAsDialogItem goes the same way, but without the height and with the button off. A line
 * without a user profile is shown as a system line, with no name, avatar or tap. The row remembers
 * its index, so that the menu callbacks know which row is meant.
 */
using System.Globalization;
using Client.Friends;
using Client.Interface.Lists;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Chat;
using Simulation.Players;

namespace Client.Chat;

/// <summary>A line in its bubble: those of others at the left, the player's own at the right, the game's across.</summary>
public sealed partial class UILoopListItemMessage : UILoopListItem<UIChatMessageData>
{
    public float HeaderHeight = 25, MinHeight = 40;

    public UICompanyLogoElement Logo = null!;
    public Image ProfileBorderImage = null!;
    public Label MessageText = null!, PlayerText = null!, PlayerLevelText = null!, TimestampText = null!;
    public Button MessageButton = null!;
    public Image MessageBackgroundImage = null!;
    public UiRect MessageRect = null!, AvatarParent = null!;

    private int _index = -1;
    private Action<UIChatMessageData>? _onClick;
    private Action<UIChatMessageData, UiRect, int>? _openContextMenu;
    private Action<int>? _clearContextMenu;

    [NotAuthored] public UIChatMessageData? Data { get; private set; }

    /// <summary>
    /// The handler looks up _onClick and Data at the moment of the tap, so it needn't be added
    /// again when the row gets another line.
    /// </summary>
    public override void InitItem(UIChatMessageData item) => MessageButton.Clicked.Add(() => _onClick?.Invoke(Data!));

    public override void SetItemData(UIChatMessageData item, int index)
    {
        // A row that goes on to another line takes its menu down.
        Deselect();
        // Only now, because Deselect above must still report the index of the line that is
        // leaving.
        _index = index;
        SetInfo(item, dynamicHeight: true);
    }

    public void SetContextMenu(Action<UIChatMessageData> onClick, Action<UIChatMessageData, UiRect, int>? open, Action<int>? clear) =>
        (_onClick, _openContextMenu, _clearContextMenu) = (onClick, open, clear);

    /// <summary>Only to be looked at, and no higher than it is.</summary>
    public void SetAsDialogItem(UIChatMessageData item)
    {
        SetInfo(item, dynamicHeight: false);
        // Comes after SetInfo, which turns the button on for any line with an author.
        MessageButton.Enabled = false;
    }

    public void SetInfo(UIChatMessageData item, bool dynamicHeight)
    {
        Data = item;
        var author = (item.Data as ChatUserMessageData)?.Profile;
        PlayerText.SetActive(author is not null);
        AvatarParent.SetActive(author is not null);
        MessageButton.Enabled = author is not null;
        if (author is not null) ShowAuthor(item, author);

        TimestampText.Text = item.Data.Timestamp.ToDateTimeLocal().ToString("HH:mm", CultureInfo.InvariantCulture);
        MessageText.Text = TextSanitizer.SanitizeTextObject(
            MessageText, item.Data.GetMessage(), searchFallbacks: true, tryAddChar: true, doTrim: true);
        // Measures the texts, so they must be set by now. It must also come before the height,
        // because the bubble's width decides how many lines the text takes.
        PlaceBubble(isSystem: author is null, item.IsSelf);
        // Text 18.4 high gives 19 + 15 = 34, which MinHeight raises to 40, and the row becomes 65.
        // Text 50 high gives 65 + 25 = 90.
        if (dynamicHeight) MessageRect.Height = HeaderHeight + MathF.Max(MathF.Ceiling(MessageText.PreferredHeight) + TextMargin, MinHeight);
    }

    /// <summary>
    /// Brings the menu in line with the data's selection. A row without data counts as not
    /// selected.
    /// </summary>
    public void DoSelectionUpdate()
    {
        if (Data is { IsSelected: true }) Select();
        else Deselect();
    }

    /// <summary>
    /// The bubble's rectangle goes along, so the menu can be placed by it. Data must have been set.
    /// </summary>
    public void Select() => _openContextMenu?.Invoke(Data!, MessageBackgroundImage.Rect, _index);
    public void Deselect() => _clearContextMenu?.Invoke(_index);

    protected override void OnDisabled() => Deselect();

    private void ShowAuthor(UIChatMessageData item, ProfileInfo author)
    {
        (PlayerText.Text, PlayerLevelText.Text) = (author.CompanyName, author.Level.ToString(CultureInfo.InvariantCulture));
        PlayerText.PaintFor(item.Border, item.IsSelf ? NameColorSelf : item.IsFriend ? NameColorFriend : NameColorNone);
        ProfileBorderImage.Sprite = item.Border.ObjectInfo.Sprite;
        Logo.SetLogoData(item.Logo);
    }
}
