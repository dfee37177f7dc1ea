/*
 * Shows the messages of the selected channel in a loop list, or a hint when the list is empty.
 * UpdateChannel ties the list to the channel and goes back to its start, while RefreshContent only
 * refreshes what is already tied. A refresh is skipped while the object is inactive, and OnEnabled
 * makes up for it.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Players;

namespace Client.Chat;

/// <summary>The lines of the selected channel, the newest at the bottom.</summary>
public sealed class UIChatMessagesMidPanel : Component
{
    public const float InputHeight = 60;

    public UiRect ViewPortRect = null!;
    public UILoopListViewMessages MessagesLoopList = null!;
    public Empty InfoText = null!;

    public static UIChatMessagesMidPanel Create(Spot parent)
    {
        var view = Part.Box(parent, "messages").Filling();
        var port = Part.Box(view, "port").Filling();
        return view.Object.Add(new UIChatMessagesMidPanel
        {
            ViewPortRect = port,
            MessagesLoopList = UILoopListViewMessages.Create(port),
            InfoText = Empty.Create(port, "General/CHAT_NO_MESSAGES_EXIST"),
        });
    }

    public void Init(UIChatPanel panel) => MessagesLoopList.HandleContextMenu(panel.OpenMessageContextMenu, panel.ClearMessageContextMenu);

    /// <summary>Each time that the chat opens.</summary>
    public void Init() => UpdateChannel();

    public void UpdateChannel()
    {
        // The list needs its new target before Init and the jump to the start. The hint comes
        // last, as it asks the list whether it is empty.
        MessagesLoopList.Data.SetTargetList(PlayerData.Client?.Chat.Selected?.Messages);
        MessagesLoopList.Init();
        MessagesLoopList.LoopListView.MoveToStart();
        UpdateTexts();
    }

    /// <summary>A hidden list catches up when it is shown.</summary>
    public void RefreshContent()
    {
        if (!Object.ActiveInHierarchy) return;

        MessagesLoopList.Refresh();
        UpdateTexts();
    }

    public void Show() => Object.SetActive(true);
    public void Hide() => Object.SetActive(false);

    /// <summary>
    /// Lifts the lower edge of the port by 60, the height of the input row, so that the row does
    /// not cover the lines; 0 gives the space back.
    /// </summary>
    public void ResizeChatForInAppKeyboard(bool isResized) => ViewPortRect.Filling(bottom: isResized ? InputHeight : 0);

    protected override void OnEnabled() => RefreshContent();

    private void UpdateTexts() => InfoText.SetActive(MessagesLoopList.IsEmpty);
}
